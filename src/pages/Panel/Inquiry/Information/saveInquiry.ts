import { DataService } from '#/frame/DataService';
import { LeadContactService } from '#/pages/Panel/Leads/LeadContactService';
import type { InquiryJson } from '../Inquiry';
import { findSubStatus, getInquirySubStatus, Inquiry } from '../Inquiry';
import { InquiryService } from '../InquiryService';

/** The team belongs to the lead contact, which takes no changes without a connection; all else may wait. */
export async function saveInquiry(inquiry: InquiryJson, changes: Partial<InquiryJson>) {
  const { leadContactAssignedTeamMembers, ...shown } = changes;
  const { id } = inquiry;
  const service = new DataService(Inquiry);
  // What the user didn't touch goes along, so it has to be as others have left it.
  const newest = await service.syncDetails(id).catch(() => service.getDetails(id));
  const next: InquiryJson = { ...inquiry, ...newest.data, ...shown };
  const subStatuses = getInquirySubStatus(next.inquirySubStatusOptions, next.inquiryStatus);
  const answer = await InquiryService.updateInquiry(
    id,
    {
      inquiryStatus: next.inquiryStatus,
      inquirySubStatus: findSubStatus(subStatuses, next.inquirySubStatus)?.value,
      internalNotes: next.internalNotes ?? undefined,
      tags: next.tags ?? undefined,
      listingSourceChannelId: next.listingSourceChannelId ?? undefined,
      listingSourceMediumId: next.listingSourceMediumId ?? undefined,
    },
    shown,
  );
  if (leadContactAssignedTeamMembers) {
    const team = { leadContactAssignedTeamMembers };
    await LeadContactService.saveSummary(inquiry.leadContactId, team);
    await service.updateDetails(id, team);
  }
  return answer;
}
