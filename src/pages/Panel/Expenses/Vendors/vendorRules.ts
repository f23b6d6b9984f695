import { EmailRegex, PhoneRegex } from '#/core/constants';
import { strings } from '#/core/texts/strings';

type Text = string | null | undefined;

/** The rules of `useForm` for a new vendor, whole or quick. */
export const vendorRules = {
  vendorName: (name: Text) => !name && strings.errors.fieldRequired,
  serviceTypeIds: (ids: number[]) =>
    !ids.length && String(strings.formatString(strings.errors.arrayTooSmall.singular, 1)),
};

const phone = (number: Text) => !!number && !PhoneRegex.test(number) && strings.errors.phoneNumber;

export const contactRules = {
  email: (email: Text) => !!email && !EmailRegex.test(email) && strings.errors.invalidFormat,
  phoneNumber: phone,
  mobileNumber: phone,
  faxNumber: phone,
  phoneNumberExtension: (extension: Text) =>
    !!extension && Number.isNaN(Number.parseInt(extension, 10)) && strings.errors.nan,
};
