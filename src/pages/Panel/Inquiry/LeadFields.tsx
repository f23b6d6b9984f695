import { useEffect, useRef, useState } from 'react';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { TipsRow } from '#/components/labels/TipsRow';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { InquiryConversionRow } from '#/components/pickOne/InquiryConversionRow';
import { strings } from '#/core/texts/strings';
import { optionalEmail } from '#/frame/rules';
import { useAnswer } from '#/frame/useAnswer';
import type { Form } from '#/frame/useForm';
import { byItself } from '#/frame/useForm';
import { errorMessage } from '#/network/errors';
import type { LeadContactOption } from '#/pages/Panel/Leads/LeadContactService';
import { LeadContactService, nameOfLead } from '#/pages/Panel/Leads/LeadContactService';
import type { Conversation } from './InquiryService';
import { InquiryService } from './InquiryService';

/** Whom a new inquiry or showing is about, and which place. */
export interface LeadValues {
  leadContact: LeadContactOption | null;
  /** Typed for a lead contact that has no address. */
  leadContactEmail: string;
  /** Null starts a new one. */
  conversation: Conversation | null;
  buildingId: number | null;
  unitId: number | null;
}

export const newLeadValues: LeadValues = {
  leadContact: null,
  leadContactEmail: '',
  conversation: null,
  buildingId: null,
  unitId: null,
};

/** An address that was typed becomes the lead contact's own. */
export const emailBody = ({ leadContactEmail }: LeadValues) =>
  leadContactEmail
    ? { needToUpdateLeadContactEmail: true, leadContactEmail }
    : { needToUpdateLeadContactEmail: false };

type Props = {
  form: Pick<Form<LeadValues>, 'values' | 'errors' | 'change'>;
  /** Chosen when the form opens. */
  leadContactId?: number;
  conversationTitle: string;
  /** Told of every other conversation, and of null: what the former one has filled in goes. */
  onConversation?: (conversation: Conversation | null) => void;
  isEmailRequired?: boolean;
  isUnitRequired?: boolean;
  /** A conversation about no unit in particular can't get one here. */
  isUnitFixed?: boolean;
};

const NEW = -1;

/** Asks for a lead contact, one of its conversations, and the building and unit that a new one is about. */
export function LeadFields({
  form,
  leadContactId,
  conversationTitle,
  onConversation,
  isEmailRequired,
  isUnitRequired,
  isUnitFixed,
}: Props) {
  const { leadContact, leadContactEmail, conversation, buildingId, unitId } = form.values;
  const leads = useAnswer(LeadContactService.fetchLeadContacts);
  const buildings = useAnswer(InquiryService.fetchBuildings);
  const units = useAnswer(() => InquiryService.fetchUnitsByBuilding(buildingId!), { about: buildingId });
  const [conversations, setConversations] = useState<Conversation[]>([]);
  /** The lead contact whose conversations are on their way. */
  const [askedId, setAskedId] = useState<number | null>(null);
  const [error, setError] = useState<string | null>(null);
  const newest = useRef(0);

  function chooseConversation(chosen: Conversation | null) {
    form.change({
      conversation: chosen,
      buildingId: chosen?.buildingId ?? null,
      unitId: chosen?.unitId ?? null,
    });
    onConversation?.(chosen);
  }

  /** The lead contact counts once its conversations are known. Nothing of the former one stays. */
  async function chooseLead(id: number | null, tell = (choose: () => void) => choose()) {
    const turn = ++newest.current;
    const chosen = leads.answer?.find((one) => one.leadContactId === id);
    tell(() => form.change({ leadContact: null, leadContactEmail: '' }));
    if (conversation) chooseConversation(null);
    setConversations([]);
    setError(null);
    setAskedId(chosen ? id : null);
    if (!chosen) return;
    try {
      const found = await InquiryService.fetchConversionsByLead(chosen.leadContactId);
      if (turn !== newest.current) return;
      tell(() => {
        form.change({ leadContact: chosen });
        if (found.length) chooseConversation(found[0]);
      });
      setConversations(found);
    } catch (problem) {
      if (turn === newest.current) setError(errorMessage(problem));
    }
    if (turn === newest.current) setAskedId(null);
  }

  useEffect(() => {
    if (leads.answer && leadContactId && !leadContact) chooseLead(leadContactId, byItself);
  }, [!leads.answer]);

  const texts = strings.inquiryCreate;
  const { email } = strings.common;
  const select = { isAutoClose: true, isUseCloseIcon: true };
  return (
    <>
      <BottomModalSelect
        {...select}
        isRequired
        title={texts.lead}
        placeholder={texts.lead}
        options={(leads.answer ?? []).map((one) => ({ value: one.leadContactId, name: nameOfLead(one) }))}
        loading={leads.isLoading}
        value={askedId ?? leadContact?.leadContactId}
        onValueChange={(id) => id !== (askedId ?? leadContact?.leadContactId) && chooseLead(id || null)}
        error={error ?? form.errors.leadContact ?? leads.error}
      />
      {!!leadContact && !leadContact.primaryEmail && (
        <FormModalRow
          isRequired={isEmailRequired}
          type={RowType.Email}
          title={email}
          placeholder={email}
          value={leadContactEmail}
          onValueChange={(text) => form.change({ leadContactEmail: text })}
          error={(form.errors.leadContactEmail ?? optionalEmail(leadContactEmail)) || undefined}
        />
      )}
      {(!!leadContact || !!askedId) && (
        <BottomModalSelect
          {...select}
          isRequired
          itemName="InquiryConversation"
          title={conversationTitle}
          placeholder={conversationTitle}
          options={[
            ...conversations.map((one) => ({
              value: one.inquiryId,
              name: one.buildingName ?? '',
              item: one,
            })),
            { value: NEW, name: texts.createNewConversation },
          ]}
          loading={!leadContact}
          value={conversation?.inquiryId ?? NEW}
          selectedItemRender={conversation && <InquiryConversionRow item={conversation} />}
          onValueChange={(id) =>
            chooseConversation(conversations.find(({ inquiryId }) => inquiryId === id) ?? null)
          }
        />
      )}
      {!!leadContact && !conversations.length && <TipsRow title={texts.noConversationFound} />}
      <BottomModalSelect
        {...select}
        isRequired
        autoSelect
        title={texts.interestedBuilding}
        placeholder={texts.selectBuilding}
        options={(buildings.answer ?? []).map(({ id, name }) => ({ value: id, name }))}
        loading={buildings.isLoading}
        disabled={!!conversation?.buildingId}
        value={buildingId}
        selectedName={conversation?.buildingName}
        onValueChange={(id) => id !== buildingId && form.change({ buildingId: id || null, unitId: null })}
        error={form.errors.buildingId ?? buildings.error}
      />
      <BottomModalSelect
        {...select}
        isRequired={isUnitRequired}
        title={texts.interestedUnit}
        placeholder={texts.selectUnit}
        options={(units.answer ?? []).map(({ id, name }) => ({ value: id, name }))}
        loading={units.isLoading}
        disabled={!buildingId || !!conversation?.unitId || (isUnitFixed && !!conversation)}
        value={unitId}
        selectedName={conversation?.unitName}
        onValueChange={(id) => form.change({ unitId: id || null })}
        error={form.errors.unitId ?? units.error}
      />
    </>
  );
}
