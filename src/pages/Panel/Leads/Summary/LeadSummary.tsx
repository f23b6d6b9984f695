import { useState } from 'react';
import { BottomSaveCancelButtons } from '#/components/buttons/BottomSaveCancelButtons';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { TagsField } from '#/components/documents/TagsField';
import { PageFrame } from '#/components/forms/PageFrame';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { RichTextCard } from '#/components/richText/RichTextCard';
import { Text } from '#/components/theme/Text';
import { isSameNote } from '#/core/edit';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { closePage } from '#/frame/navigationRef';
import { usePage } from '#/frame/page';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import type { LeadContactSummary } from '../LeadContact';
import { LeadContact } from '../LeadContact';
import { LeadContactService } from '../LeadContactService';
import { LeadRequestCard } from '../LeadRequestCard';
import { LeadRequestsDetail } from '../LeadRequestsDetail';
import { TeamMembersField } from '../TeamMembersField';
import { InterestedUnitsCard } from './InterestedUnitsCard';
import { LeadContactInfoCard } from './LeadContactInfoCard';
import { LeadInquiryCard } from './LeadInquiryCard';
import { LeadProfileCard } from './LeadProfileCard';
import { LeaseProposalsCard } from './LeaseProposalsCard';
import { LinkedTenantProfile } from './LinkedTenantProfile';
import { ShowingToursCard } from './ShowingToursCard';

type Props = {
  leadContactId: number;
  navigateToDetails: () => void;
  /** Of a call or text that is linked to this lead contact, whose page it is. */
  unlinkLead?: () => void;
};

/** All about a lead contact at a glance, with what the team adds to it. */
export function LeadSummary({ leadContactId, navigateToDetails, unlinkLead }: Props) {
  const record = useRecord<LeadContactSummary>(new DataService(LeadContact), leadContactId, {
    isPart: !!unlinkLead,
  });
  const { submit, isBusy } = useSubmit();
  const page = usePage();
  const lead = record.data;
  const form = useForm<LeadContactSummary>(lead ?? {});
  const [isOpen, setIsOpen] = useState(false);
  if (!lead) return <NotLoaded {...record} />;

  const save = () =>
    submit(() => LeadContactService.saveSummary(leadContactId, form.shown, form.changes), {
      success: strings.common.updateSuccessful,
      onDone: form.reset,
    });

  const { interestUnitsList, linkedTenant } = lead;
  const cards = [
    <LeadContactInfoCard key="info" detailSummary={lead} {...{ navigateToDetails, unlinkLead }} />,
    <LeadProfileCard key="profile" detailSummary={lead} navigateToDetails={navigateToDetails} />,
    <LeadRequestCard key="request" detailSummary={lead} leadContactId={leadContactId} />,
    !!interestUnitsList?.length && <InterestedUnitsCard key="units" detailSummary={lead} />,
    !!linkedTenant?.linkedTenantUserId && <LinkedTenantProfile key="tenant" linkedTenant={linkedTenant} />,
  ].filter((card) => card !== false);

  const texts = strings.leadsContact;
  return (
    <PageFrame
      foot={
        form.isChanged && (
          <BottomSaveCancelButtons
            cancelTitle={strings.common.cancel}
            saveTitle={strings.common.save}
            onCancel={() => closePage(page?.key)}
            onSave={isBusy ? undefined : save}
          />
        )
      }
    >
      <CardColumn>
        <SummaryBoard listData={cards.map((card) => ({ key: card.key!, render: () => card }))} />
        <GenericCard>
          <TeamMembersField
            title={texts.information.assignedTeamMember}
            leadContactId={leadContactId}
            others={lead.leadContactAssignedTeamMembers}
            {...form.field('leadContactAssignedTeamMembers')}
          />
          <TagsField showsByDefault {...form.field('tags')} />
        </GenericCard>
        <RichTextCard
          title={strings.showing.notesCard.title}
          message={form.values.internalNotes}
          newer={!isSameNote(lead.internalNotes, form.shown.internalNotes) && lead.internalNotes}
          updateMessage={(html) => form.change({ internalNotes: html })}
        />
        <GenericCard
          title={texts.create.leadRequestDetailed}
          isCollapse
          isOpen={isOpen}
          onCollapseClick={setIsOpen}
        >
          {isOpen && (
            <LeadRequestsDetail leadRequestDetails={form.values} updateLeadRequestDetails={form.change} />
          )}
        </GenericCard>
        <ShowingToursCard leadContactId={leadContactId} />
        <GenericCard title={texts.creditCheck}>
          <Text>{texts.securityReason}</Text>
        </GenericCard>
        <LeaseProposalsCard leadContactId={leadContactId} />
        <LeadInquiryCard leadContactId={leadContactId} />
      </CardColumn>
    </PageFrame>
  );
}
