import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { LeadContactSummary } from './LeadContact';
import { LeadRequestData } from './LeadRequestData';
import { SummaryCard } from './SummaryCard';

type Props = { detailSummary: LeadContactSummary; leadContactId: number };

/** What a lead contact looks for, with the way to the form that edits it. */
export const LeadRequestCard = ({ detailSummary, leadContactId }: Props) => (
  <SummaryCard
    title={strings.leadsContact.create.leadRequest}
    action={strings.common.Edit}
    onAction={() => NavigationManager.panel.push('EditLeadRequest', { leadContactId })}
  >
    <LeadRequestData detailSummary={detailSummary} />
  </SummaryCard>
);
