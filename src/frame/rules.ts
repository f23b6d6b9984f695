import { EmailRegex, PhoneRegex } from '#/core/constants';
import { strings } from '#/core/texts/strings';

type Text = string | null | undefined;

/** Rules that many forms share, for `useForm`. */
export const required = (value: unknown) =>
  (value === null || value === undefined || value === '') && strings.errors.fieldRequired;

/** Optional, but not shorter than this once something is written. */
export const atLeast = (length: number) => (text: Text) =>
  (text ?? '').length < length && String(strings.formatString(strings.errors.minimumCharacters, length));

export const optionalEmail = (value: Text) =>
  !!value && !EmailRegex.test(value) && strings.errors.invalidFormat;
export const optionalPhone = (value: Text) =>
  !!value && !PhoneRegex.test(value) && strings.errors.phoneNumber;
