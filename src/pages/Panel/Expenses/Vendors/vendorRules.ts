import { strings } from '#/core/texts/strings';
import { optionalEmail, optionalPhone, required } from '#/frame/rules';

type Text = string | null | undefined;

/** The rules of `useForm` for a new vendor, whole or quick. */
export const vendorRules = {
  vendorName: required,
  serviceTypeIds: (ids: number[]) =>
    !ids.length && String(strings.formatString(strings.errors.arrayTooSmall.singular, 1)),
};

export const contactRules = {
  email: optionalEmail,
  phoneNumber: optionalPhone,
  mobileNumber: optionalPhone,
  faxNumber: optionalPhone,
  phoneNumberExtension: (extension: Text) =>
    !!extension && Number.isNaN(Number.parseInt(extension, 10)) && strings.errors.nan,
};
