import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { optionalEmail, optionalPhone, required } from '#/frame/rules';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { Lead } from '../Lead';
import { LeadService } from '../LeadService';
import { leads } from '../leadSlices';
import { PlaceFields } from '../PlaceFields';

const newLead = {
  buildingId: null as number | null,
  unitId: null as number | null,
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  comments: '',
  mailSentToManagers: false,
};

/** Enters a lead of the older kind by hand. */
export default function LeadCreate() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const { fieldRequired, phoneNumber, someFieldsInvalid } = strings.errors;
  const form = useForm(newLead, {
    buildingId: (id) => !id && fieldRequired,
    firstName: required,
    lastName: required,
    email: optionalEmail,
    phone: (text) => (text ? optionalPhone(text) : phoneNumber),
  });

  function save() {
    if (!form.isValid()) return loader.setStatus(STATUS.ERROR, 0, someFieldsInvalid);
    const { unitId, email, comments, ...lead } = form.values;
    const body = {
      ...lead,
      unitId: unitId ?? undefined,
      email: email || undefined,
      comments: comments || undefined,
    };
    submit(() => LeadService.create(body), {
      success: strings.leads.create.successful,
      closes: true,
      onDone({ id }) {
        dispatch(leads.actions.reload());
        return new DataService(Lead, loader).navigateToDetails({ id }, true);
      },
    });
  }

  const texts = strings.leads.create;
  const text = (field: 'firstName' | 'lastName' | 'email') => ({
    type: RowType.String,
    title: texts[field],
    placeholder: texts[field],
    ...form.field(field),
  });
  return (
    <FormPage saveTitle={strings.common.create} onSave={isBusy ? undefined : save}>
      <GenericCard title={texts.leadInfo}>
        <PlaceFields value={form.values} onChange={form.change} errors={form.errors} />
        <FormModalRow isRequired {...text('firstName')} />
        <FormModalRow isRequired {...text('lastName')} />
        <FormModalRow {...text('email')} type={RowType.Email} />
        <PhoneNumber
          isRequired
          withoutTitle={false}
          title={texts.phoneNumber}
          placeholder={texts.phoneNumber}
          value={form.values.phone}
          onChangeFormattedText={(phone) => form.change({ phone })}
          errorMessage={form.errors.phone}
        />
        <FormModalRow type={RowType.Note} title={texts.internalNotes} {...form.field('comments')} />
        <SwitchRow label={texts.notifyBuildingsLeasingAgent} {...form.field('mailSentToManagers')} />
      </GenericCard>
    </FormPage>
  );
}
