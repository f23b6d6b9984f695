import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { LeadContactService } from '../LeadContactService';
import { leadContacts } from '../leadSlices';
import { ContactFields } from './ContactFields';
import { contactBody, contactRules, newContact } from './contactForm';

/** Receives the id of the new lead contact; it isn't called while that one waits for the connection. */
type Params = { onCreated: (id: number) => void };

/** Makes a lead contact on the way, for a form that needs one. */
export default function SimpleLeadCreate({ route }: { route: { params: Params } }) {
  const dispatch = useDispatch();
  const channels = useAnswer(LeadContactService.fetchListingChannels);
  const mediums = useAnswer(LeadContactService.fetchListingMediums);
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const form = useForm(
    { ...newContact, channelId: null as number | null, mediumId: null as number | null },
    contactRules,
  );
  const { channelId, mediumId, ...contact } = form.values;

  function save() {
    if (!form.isValid()) return loader.setStatus(STATUS.ERROR, 0, strings.errors.someFieldsInvalid);
    submit(
      () =>
        LeadContactService.create({
          ...contactBody(contact),
          listingSourceChannelId: channelId,
          listingSourceMediumId: mediumId,
        }),
      {
        closes: true,
        onDone({ id }) {
          dispatch(leadContacts.actions.reload());
          if (id) route.params.onCreated(id);
        },
      },
    );
  }

  const texts = strings.leadsContact.create;
  const isEnglish = strings.getLanguage() === 'en';
  const source = (field: 'channelId' | 'mediumId', title: string) => ({
    title,
    placeholder: title,
    isAutoClose: true,
    autoSelect: true,
    value: form.values[field],
    onValueChange: (id: number) => form.change({ [field]: id || null }),
  });
  return (
    <FormPage saveTitle={texts.createBtn} onSave={isBusy ? undefined : save}>
      <GenericCard title={strings.leads.create.leadInfo}>
        <ContactFields form={form} />
        <BottomModalSelect
          {...source('channelId', texts.leadChannelSource)}
          options={(channels.answer?.list ?? []).map(({ id, name }) => ({ value: id, name }))}
          error={channels.error}
        />
        <BottomModalSelect
          {...source('mediumId', texts.leadMediumSource)}
          options={(mediums.answer?.list ?? []).map((medium) => ({
            value: medium.listingChannelMediumId,
            name: isEnglish ? medium.listingChannelMediumName : medium.listingChannelMediumNameFr,
          }))}
          error={mediums.error}
        />
      </GenericCard>
    </FormPage>
  );
}
