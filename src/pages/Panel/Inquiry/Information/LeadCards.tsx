import { GenericCard } from '#/components/cards/GenericCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { LeadContactSummary } from '#/pages/Panel/Leads/LeadContact';
import { LeadContact } from '#/pages/Panel/Leads/LeadContact';
import type { InquiryJson } from '../Inquiry';
import { ApplicationsCard } from './ApplicationsCard';
import { InterestedUnitsCard } from './InterestedUnitsCard';
import { LeadContactCard } from './LeadContactCard';
import { LeadRequestCard } from './LeadRequestCard';
import { LinkedTenantCard } from './LinkedTenantCard';
import { ShowingsCard } from './ShowingsCard';

/** Who asks, what for, and how far that has led. */
export function LeadCards({ inquiry, reload }: { inquiry: InquiryJson; reload: () => void }) {
  const { leadContactId } = inquiry;
  const record = useRecord<LeadContactSummary>(new DataService(LeadContact), leadContactId, { isPart: true });
  const lead = record.data;
  return (
    <>
      {lead && <LeadContactCard inquiry={inquiry} lead={lead} />}
      {!lead && !!record.error && (
        <GenericCard title={strings.inquiryDetail.leadContact.leadContactInfo}>
          <NotLoaded {...record} />
        </GenericCard>
      )}
      <ShowingsCard leadContactId={leadContactId} showings={inquiry.leadContactLinkedShowings ?? []} />
      <LinkedTenantCard leadContactId={leadContactId} tenant={inquiry.linkedTenant} reload={reload} />
      <ApplicationsCard leadContactId={leadContactId} />
      {lead && <InterestedUnitsCard lead={lead} />}
      {lead && <LeadRequestCard leadContactId={leadContactId} lead={lead} />}
    </>
  );
}
