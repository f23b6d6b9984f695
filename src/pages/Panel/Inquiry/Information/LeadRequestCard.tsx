import { View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { SubHeading } from '#/components/cards/Heading';
import { Separator } from '#/components/labels/Separator';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import type { LeadContactSummary } from '#/pages/Panel/Leads/LeadContact';
import { LeadContactService } from '#/pages/Panel/Leads/LeadContactService';
import { LeadRequestData } from '#/pages/Panel/Leads/LeadRequestData';
import { LeadRequestsDetail } from '#/pages/Panel/Leads/LeadRequestsDetail';
import { wishesOf } from '#/pages/Panel/Leads/leadRequests';

/** What a lead contact looks for. The wishes are saved here, apart from the inquiry. */
export function LeadRequestCard({
  leadContactId,
  lead,
}: {
  leadContactId: number;
  lead: LeadContactSummary;
}) {
  const { submit, isBusy } = useSubmit();
  const form = useForm(wishesOf(lead));
  const save = () =>
    submit(() => LeadContactService.saveSummary(leadContactId, lead, form.changes), {
      success: strings.inquiryDetail.updateLeadRequestSuccess,
      onDone: form.reset,
    });
  return (
    <GenericCard title={strings.leadsContact.create.leadRequest}>
      <LeadRequestData detailSummary={lead} />
      <Separator styles={{ marginVertical: 10 }} />
      <SubHeading value={strings.leadsRequest.leadRequestDetailed} />
      <LeadRequestsDetail leadRequestDetails={form.values} updateLeadRequestDetails={form.change} />
      <View style={{ marginTop: 5 }}>
        <PrimaryButton
          title={strings.common.save}
          disabled={!form.isChanged}
          isLoading={isBusy}
          onPress={save}
        />
      </View>
    </GenericCard>
  );
}
