import { toDateDisplayFormat } from '#/core/formats';
import { required } from '#/frame/rules';
import type { NewLeadContact } from '../LeadContactService';
import type { LeadRequest, Wish } from '../leadRequests';
import { wishesOf, wishKeys } from '../leadRequests';
import type { NewContact } from './contactForm';
import { contactBody, contactRules, newContact } from './contactForm';
import type { InquiryValues } from './FirstInquiry';

interface Values extends NewContact, InquiryValues, LeadRequest {
  /** These two are HTML. */
  internalNotes: string;
  message: string;
}

export const newLeadContact: Values = {
  ...newContact,
  desiredMoveInDate: null,
  desiredPriceRangeMin: null,
  desiredPriceRangeMax: null,
  desiredBedroomsMin: null,
  desiredBedroomsMax: null,
  desiredBathroomsMin: null,
  desiredBathroomsMax: null,
  ...(Object.fromEntries(wishKeys.map((wish) => [wish, false])) as Record<Wish, boolean>),
  startsInquiry: false,
  buildingId: null,
  unitId: null,
  sendsMessage: false,
  notifiesAgent: false,
  tags: [],
  internalNotes: '',
  message: '',
};

export const createRules = {
  ...contactRules,
  buildingId: (id: number | null, { startsInquiry }: Values) => startsInquiry && required(id),
};

/** What the server makes a lead contact of. Some of it stands twice, for the contact and for its first inquiry. */
export function createBody(values: Values, attachmentsTemporaryIds: number[]): NewLeadContact {
  const { startsInquiry, internalNotes, tags, message, sendsMessage, notifiesAgent } = values;
  const contact = contactBody(values);
  const shared = {
    buildingId: values.buildingId ?? undefined,
    unitId: values.unitId ?? undefined,
    internalNotes,
    tags,
    messageContents: message,
    notifyAgentAndAssignedEmployee: notifiesAgent,
  };
  return {
    ...contact,
    ...shared,
    ...wishesOf(values),
    desiredMoveInDate: toDateDisplayFormat(values.desiredMoveInDate, 'YYYY-MM-DD') || null,
    desiredPriceRangeMin: values.desiredPriceRangeMin,
    desiredPriceRangeMax: values.desiredPriceRangeMax,
    desiredBedroomsMin: values.desiredBedroomsMin,
    desiredBedroomsMax: values.desiredBedroomsMax,
    desiredBathroomsMin: values.desiredBathroomsMin,
    desiredBathroomsMax: values.desiredBathroomsMax,
    startNewInquiry: startsInquiry,
    inquiry: startsInquiry
      ? {
          ...shared,
          leadContactEmail: contact.email,
          needToUpdateLeadContactEmail: false,
          sendMessageToLead: sendsMessage,
          attachmentsTemporaryIds,
        }
      : null,
  };
}
