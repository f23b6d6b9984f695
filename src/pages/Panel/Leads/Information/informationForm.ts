import type { PlaceAddress } from '#/components/inputs/address';
import { missingParts } from '#/components/inputs/address';
import { UrlRegex } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import type { Form } from '#/frame/useForm';
import type { LeadContactInformation } from '../LeadContact';

export type InformationForm = Form<LeadContactInformation>;

const link = (text?: string | null) =>
  !!text && !UrlRegex.test(text.toLowerCase()) && strings.errors.urlInvalidError;

export const informationRules = {
  firstName: required,
  lastName: required,
  currentAddress: (address?: PlaceAddress | null) =>
    missingParts(address).length > 0 && strings.errors.fieldRequired,
  facebook: link,
  linkedIn: link,
  twitter: link,
  website: link,
};

/** The changes of the form as the server takes them. */
export function informationChanges(changes: Partial<LeadContactInformation>) {
  if (!changes.portraitStorageItem) return changes;
  const { id, fileName } = changes.portraitStorageItem;
  return { ...changes, portraitStorageItem: { id, fileName } };
}
