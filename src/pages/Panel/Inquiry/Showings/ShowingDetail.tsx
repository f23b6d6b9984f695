import type { ReactNode } from 'react';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { InquiryConversionRow } from '#/components/pickOne/InquiryConversionRow';
import { Colors } from '#/components/theme/Colors';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import type { RequestError } from '#/network/errors';
import { LeadContactService, nameOfLead } from '#/pages/Panel/Leads/LeadContactService';
import { InquiryService } from '../InquiryService';
import { showings } from '../inquirySlices';
import type { ShowingJson } from '../Showing';
import { Showing } from '../Showing';
import { ShowingService } from '../ShowingService';
import { CancelDialog } from './CancelDialog';
import { PlatformDialog } from './PlatformDialog';
import { ShowingCards } from './ShowingCards';
import { ShowingPlaceFields } from './ShowingPlaceFields';
import { ShowingTimeFields } from './ShowingTimeFields';
import { showingRules, toValues } from './showingForm';

const service = new DataService(Showing);

interface Rights {
  canEditShowing?: boolean;
  /** Visits are booked on the listing platform, and changed there. */
  isQuorvaneToursClient?: boolean;
}

/** Who may not see the list of visits has the rights that a visit itself tells. */
async function fetchRights(): Promise<Rights> {
  try {
    return (await service.getPermissions()) ?? {};
  } catch (error) {
    if ((error as RequestError).response?.status === 403) return {};
    throw error;
  }
}

type Props = { route: { params: { id: number } } };

/** A booked visit, which can be changed and cancelled. */
export default function ShowingDetail({ route: { params } }: Props) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const reloadCount = useSelector(({ panel }: RootState) => panel.showing.reloadCount);
  const record = useRecord<ShowingJson, Rights>(service, params.id, { reloadOn: reloadCount });
  const showing = record.data;
  const { answer: rights } = useAnswer(fetchRights);
  const leadContactId = showing?.leadContactId ?? null;
  const conversations = useAnswer(() => InquiryService.fetchConversionsByLead(leadContactId!), {
    about: leadContactId,
  });
  const leads = useAnswer(LeadContactService.fetchLeadContacts, {
    about: showing && !showing.leadContactName ? '' : null,
  });
  const form = useForm(toValues(showing ?? {}), showingRules);
  const [dialog, setDialog] = useState<'confirm' | 'cancel' | null>(null);
  if (!showing) return <NotLoaded {...record} />;

  const { showingResult, interestedBuilding, interestedUnit, quorvaneUuid } = showing;
  const isReadOnly =
    showingResult === 'CancelledByAgent' || { ...rights, ...record.permissions }.canEditShowing === false;
  const isOnPlatform = !!rights?.isQuorvaneToursClient;
  const isLocked = !rights || isOnPlatform;
  const lead = leads.answer?.find((one) => one.leadContactId === leadContactId);
  const conversation = conversations.answer?.find(({ inquiryId }) => inquiryId === showing.inquiryId);

  const texts = strings.showing;
  const reload = () => dispatch(showings.actions.reload());
  const refuse = (reason: string) => loader.setStatus(STATUS.ERROR, 0, reason);

  function save() {
    const { values } = form;
    if (values.notifiesLead && !values.message) return refuse(strings.errors['message-to-lead-required']);
    if (!form.isValid()) return refuse(strings.errors.someFieldsInvalid);
    submit(() => ShowingService.updateShowing(showing!, form.shown, values), {
      success: strings.common.updateSuccessful,
      onQueued: form.reset,
      onDone() {
        form.reset();
        reload();
      },
    });
  }

  function cancel(notified: Parameters<typeof ShowingService.cancelShowing>[1]) {
    setDialog(null);
    submit(() => ShowingService.cancelShowing(showing!, notified), {
      success: texts.showingCancelledSuccess,
      closes: true,
      onDone: reload,
    });
  }

  const ask = (question: 'confirm' | 'cancel') =>
    isOnPlatform && !quorvaneUuid ? refuse(texts.noBooking) : setDialog(question);

  /** What can't be changed once a visit is booked. */
  const fixed = (title: string, name?: string | null, render?: ReactNode) => (
    <BottomModalSelect
      disabled
      title={title}
      placeholder={title}
      options={[]}
      selectedName={name}
      selectedItemRender={render}
      onValueChange={() => {}}
    />
  );
  const cards = (
    <>
      <GenericCard>
        <BottomModalSelect
          isAutoClose
          isRequired
          isUseCloseIcon
          title={texts.showingDetail.showingResult}
          placeholder={texts.showingDetail.showingResult}
          options={(showing.showingResultOptions ?? []).map((value) => ({
            value,
            name: getText(`showing.showingResults.${value}`) ?? value,
          }))}
          value={form.values.showingResult ?? 'Unknown'}
          onValueChange={(value) => form.change({ showingResult: value })}
          disabled={isReadOnly || isLocked}
        />
        <ShowingTimeFields form={form} disabled={isReadOnly || isLocked} />
        {fixed(texts.lead, lead ? nameOfLead(lead) : showing.leadContactName)}
        {conversation &&
          fixed(
            texts.create.findRecentConversation,
            conversation.buildingName,
            <InquiryConversionRow item={conversation} />,
          )}
        {fixed(texts.interestedBuilding, interestedBuilding ?? conversation?.buildingName)}
        {fixed(texts.interestedUnit, interestedUnit)}
        <ShowingPlaceFields
          form={form}
          buildingAddress={conversation?.buildingAddressLocation ?? showing.showingLocation}
          disabled={isReadOnly || isLocked}
          isStateFixed={isReadOnly || (isLocked && (!rights || form.values.showingState === 'Confirmed'))}
          onChangeState={(state) => {
            if (!isLocked) form.change({ showingState: state });
            else if (state === 'Confirmed') ask('confirm');
          }}
        />
      </GenericCard>
      <ShowingCards
        form={form}
        leadContactId={showing.leadContactId}
        showing={showing}
        isReadOnly={isReadOnly}
        isLocked={isLocked}
      />
    </>
  );
  if (isReadOnly) return <CardColumn>{cards}</CardColumn>;
  return (
    <>
      <FormPage
        onSave={form.isChanged && !isBusy ? save : undefined}
        otherBar={
          <BottomSaveButton
            saveTitle={texts.cancelShowingBtn}
            color={Colors.red}
            onSave={rights && !isBusy ? () => ask('cancel') : undefined}
          />
        }
      >
        {cards}
      </FormPage>
      {!isOnPlatform && (
        <CancelDialog visible={dialog === 'cancel'} onClose={() => setDialog(null)} onConfirm={cancel} />
      )}
      {isOnPlatform && dialog && (
        <PlatformDialog
          status={dialog}
          bookingId={quorvaneUuid!}
          onClose={() => setDialog(null)}
          onDone={reload}
        />
      )}
    </>
  );
}
