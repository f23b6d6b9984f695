import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { optionalEmail, required } from '#/frame/rules';
import type { Rules } from '#/frame/useForm';
import { findErrors, useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { showings } from '../inquirySlices';
import type { LeadValues } from '../LeadFields';
import { emailBody, LeadFields, newLeadValues } from '../LeadFields';
import { ShowingService } from '../ShowingService';
import { ShowingCards } from './ShowingCards';
import { ShowingPlaceFields } from './ShowingPlaceFields';
import { ShowingTimeFields } from './ShowingTimeFields';
import type { ShowingValues } from './showingForm';
import { newShowing, showingBody, showingRules } from './showingForm';

type Values = LeadValues & ShowingValues;

const rules: Rules<Values> = {
  leadContact: required,
  leadContactEmail: optionalEmail,
  buildingId: required,
  unitId: (id, { conversation }) => !conversation && required(id),
  ...showingRules,
};

const toBody = (values: Values) => ({
  ...showingBody(values),
  ...emailBody(values),
  leadContactId: values.leadContact!.leadContactId,
  inquiryId: values.conversation?.inquiryId ?? -1,
  isNewInquiry: !values.conversation,
  buildingId: values.buildingId,
  unitId: values.unitId,
  isNotifyLeadContact: true,
});

type Props = { route: { params?: { leadContactId?: number } } };

/** Books a visit for a lead contact. */
export default function ShowingCreate({ route: { params } }: Props) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const form = useForm<Values>({ ...newLeadValues, ...newShowing }, rules);
  const { values, change } = form;
  const leadContactId = values.leadContact?.leadContactId;
  const isComplete = !Object.keys(findErrors(rules, values)).length;

  // Each lead contact has its own team.
  useEffect(() => change({ team: [] }), [leadContactId]);

  const { createTitle, create } = strings.showing;
  const save = () =>
    submit(() => ShowingService.createShowing(toBody(values)), {
      success: create.createdSuccessfully,
      closes: true,
      onDone: () => dispatch(showings.actions.reload()),
    });
  return (
    <FormPage
      saveTitle={createTitle}
      onSave={isComplete && !isBusy ? save : undefined}
      otherBar={
        <BottomSaveButton
          saveTitle={strings.modal.cancel}
          color={Colors.MONO_2}
          onSave={NavigationManager.panel.goBack}
        />
      }
    >
      <GenericCard>
        {!!leadContactId && <ShowingTimeFields form={form} />}
        <LeadFields
          isUnitRequired
          isUnitFixed
          form={form}
          leadContactId={params?.leadContactId}
          conversationTitle={create.findRecentConversation}
        />
        {!!leadContactId && (
          <ShowingPlaceFields form={form} buildingAddress={values.conversation?.buildingAddressLocation} />
        )}
      </GenericCard>
      <ShowingCards form={form} leadContactId={leadContactId} />
    </FormPage>
  );
}
