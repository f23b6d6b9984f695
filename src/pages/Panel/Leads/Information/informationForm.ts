import { UrlRegex } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import type { Form } from '#/frame/useForm';
import type { ContactAddress, LeadContactInformation } from '../LeadContact';
import { missingParts, withProvinceCode } from './address';

export type InformationForm = Form<LeadContactInformation>;

const link = (text?: string | null) =>
  !!text && !UrlRegex.test(text.toLowerCase()) && strings.errors.urlInvalidError;

export const informationRules = {
  firstName: required,
  lastName: required,
  currentAddress: (address?: ContactAddress | null) =>
    missingParts(address).length > 0 && strings.errors.fieldRequired,
  facebook: link,
  linkedIn: link,
  twitter: link,
  website: link,
};

/** The changes of the form as the server takes them. */
export function informationChanges(changes: Partial<LeadContactInformation>) {
  const body = { ...changes };
  if (body.currentAddress) body.currentAddress = withProvinceCode(body.currentAddress);
  if (body.portraitStorageItem) {
    const { id, fileName } = body.portraitStorageItem;
    body.portraitStorageItem = { id, fileName };
  }
  return body;
}
