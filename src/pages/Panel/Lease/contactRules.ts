import { EmailRegex, PhoneRegex } from '#/core/constants';
import { strings } from '#/core/texts/strings';

type Text = string | null | undefined;

/** The rules of `useForm` for names and contacts. */
export const required = (value: Text) => !value && strings.errors.fieldRequired;
export const optionalEmail = (value: Text) =>
  !!value && !EmailRegex.test(value) && strings.errors.invalidFormat;
export const optionalPhone = (value: Text) =>
  !!value && !PhoneRegex.test(value) && strings.errors.phoneNumber;
