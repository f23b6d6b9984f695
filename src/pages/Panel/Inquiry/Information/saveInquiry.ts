import { DataService } from '#/frame/DataService';
import { LeadContactService } from '#/pages/Panel/Leads/LeadContactService';
import type { InquiryJson } from '../Inquiry';
import { findSubStatus, getInquirySubStatus, Inquiry } from '../Inquiry';
import { InquiryService } from '../InquiryService';

/** The team belongs to the lead contact, which takes no changes without a connection; all else may wait. */
export async function saveInquiry(inquiry: InquiryJson, changes: Partial<InquiryJson>) {
  const { leadContactAssignedTeamMembers, ...shown } = changes;
  const next = { ...inquiry, ...shown };
  const subStatuses = getInquirySubStatus(inquiry.inquirySubStatusOptions, next.inquiryStatus);
  const answer = await InquiryService.updateInquiry(
    inquiry.id,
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
    await new DataService(Inquiry).updateDetails(inquiry.id, team);
  }
  return answer;
}
