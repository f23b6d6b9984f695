import { useState } from 'react';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FoundEmail } from '#/components/forms/FoundEmail';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { LeadContactService } from '../LeadContactService';
import type { NewContact } from './contactForm';
import { isEmail } from './contactForm';

type Text = 'firstName' | 'lastName' | 'email';

/** Who the new lead contact is. An e-mail address that another one has already only gets a warning. */
export function ContactFields({ form }: { form: Pick<Form<NewContact>, 'values' | 'errors' | 'field'> }) {
  /** The last address of which we know that a lead contact has it. */
  const [takenEmail, setTakenEmail] = useState('');
  const { email } = form.values;
  const { foundExistingEmail, mobile, home, language } = strings.leadsContact.create;

  async function checkEmail() {
    const isTaken =
      isEmail(email) && (await LeadContactService.checkEmailExistence(email).catch(() => false));
    if (isTaken) setTakenEmail(email);
  }

  const text = (field: Text) => ({
    type: RowType.String,
    title: strings.leads.create[field],
    placeholder: strings.leads.create[field],
    ...form.field(field),
  });
  const phone = (field: 'mobilePhoneNumber' | 'homePhoneNumber', title: string) => {
    const { value, onValueChange, error } = form.field(field);
    return {
      withoutTitle: false,
      title,
      placeholder: strings.leads.create.phoneNumber,
      value,
      onChangeFormattedText: onValueChange,
      errorMessage: error,
    };
  };
  return (
    <>
      <FormModalRow isRequired {...text('firstName')} />
      <FormModalRow isRequired {...text('lastName')} />
      <FormModalRow {...text('email')} type={RowType.Email} onBlur={checkEmail} />
      {!!email && takenEmail === email && <FoundEmail email={email} text={foundExistingEmail} />}
      <PhoneNumber {...phone('mobilePhoneNumber', mobile)} />
      <PhoneNumber {...phone('homePhoneNumber', home)} />
      <FormModalRow
        type={RowType.Select}
        title={language}
        options={UserModel.USER_LANGUAGE_OPTIONS()}
        {...form.field('language')}
      />
    </>
  );
}
