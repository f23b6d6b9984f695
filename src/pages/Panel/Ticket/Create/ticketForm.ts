import type { UploadedFile } from '#/components/media/useUploads';
import { isPicture } from '#/components/media/useUploads';
import { decodeHTMLEntities, newlineToHtml, stripHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';
import type { Rules } from '#/frame/useForm';
import type { MessageType, RecipientType } from '../Issue';
import type { TicketCreateOptions } from './createOptions';

type Id = number | string | null;
export type Channel = 'email' | 'sms' | 'voice';

/** Stands for "no particular floor" in the form. */
export const UNSPECIFIED = 'UNSPECIFIED';

/** The manager's first step, which is all of the tenant's form. */
export interface TicketForm {
  category: number | null;
  /** HTML. */
  message: string;
  files: UploadedFile[];
  building: number | null;
  /** "CommonArea", "None" or "Apartment"; a tenant picks one of the own units by its id. */
  area: Id;
  commonArea: number | null;
  floor: Id;
  unit: Id;
  notifications: Channel[];
  messageType: MessageType;
}

const MIN_MESSAGE = 10;

const isMissing = (value: unknown) => value == null && strings.errors.fieldRequired;

export const needsPicture = ({ categoryOptions }: TicketCreateOptions, category: TicketForm['category']) =>
  !!categoryOptions.find(({ value }) => value === category)?.isImageUploadRequired;

/** What the server demands of a new ticket. */
export function ticketRules(options: TicketCreateOptions): Rules<TicketForm> {
  const ofPlace = (value: Id) => options.showLocation !== false && isMissing(value);
  return {
    // Whoever writes sees the text, so its markup does not count.
    message: (html) =>
      decodeHTMLEntities(stripHtml(html)).trim().length < MIN_MESSAGE &&
      (strings.formatString(strings.errors.fieldTooShort, MIN_MESSAGE) as string),
    category: (category) => options.isCategoryRequired && isMissing(category),
    files: (files, { category }) =>
      needsPicture(options, category) && !files.some(isPicture) && strings.errors.imageRequired,
    building: ofPlace,
    area: ofPlace,
    commonArea: (commonArea, { area }) => area === 'CommonArea' && ofPlace(commonArea),
    unit: (unit, { area }) => area === 'Apartment' && ofPlace(unit),
  };
}

/** The server's five fields for the chosen place. */
function locationFields({ area, commonArea, floor, unit }: TicketForm) {
  const nowhere = { locationId: null, locationFloorId: null, locationApartmentId: null };
  if (area === 'CommonArea')
    return {
      locationType: area,
      mergedSpaces: area,
      ...nowhere,
      locationId: commonArea,
      locationFloorId: floor === UNSPECIFIED ? null : floor,
    };
  if (area === 'None' || area === null) return { locationType: 'None', mergedSpaces: null, ...nowhere };
  return {
    locationType: 'Apartment',
    mergedSpaces: area,
    ...nowhere,
    locationApartmentId: area === 'Apartment' ? unit : area,
  };
}

/** The form's part of the request that creates the ticket. */
export function ticketBody(form: TicketForm, recipientType: RecipientType, isTenant: boolean) {
  const isVisible = !isTenant && recipientType === 'TenantRecipients';
  const uploaded = form.files.filter(({ remote }) => remote);
  return {
    categoryId: form.category,
    description: newlineToHtml(form.message),
    locationBuildingId: form.building,
    recipientType,
    updateMeByEmail: form.notifications.includes('email'),
    updateMeBySms: form.notifications.includes('sms'),
    updateMeByVoice: form.notifications.includes('voice'),
    images: uploaded
      .filter(isPicture)
      .map(({ remote }) => ({ id: remote!.id, isVisibleToTenants: isVisible })),
    tempDocuments: uploaded
      .filter((file) => !isPicture(file))
      .map(({ remote }) => ({ id: remote!.id, visibleToTenants: isVisible })),
    messageType: form.messageType,
    ...locationFields(form),
  };
}
