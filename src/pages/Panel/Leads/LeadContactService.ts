import { omit } from 'es-toolkit';
import { editOf, layOver } from '#/core/edit';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { stringToArray } from '#/core/text';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import type { Method } from '#/network/apiEndpoints';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import type { RequestError } from '#/network/errors';
import { errorKey, errorMessage } from '#/network/errors';
import { fetchChoices } from '#/network/fetchChoices';
import type { ListModel } from '#/network/ListModel';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { ToBody } from '#/network/writes';
import type { ContactEmail, ContactPhone, LeadContactInformation, LeadContactSummary } from './LeadContact';
import { LeadContact, LeadContactDetails } from './LeadContact';
import type { Wishes } from './leadRequests';

const { leadContact, inquiry } = endpoints;

type List<Item> = { list?: Item[] | null };

export interface UnitOption {
  id: number;
  name: string;
  floorNumber?: number | null;
  vacantStatus: string;
  numberOfBedrooms?: number | null;
  numberOfBathrooms?: number | null;
  area?: number | null;
  price?: number | null;
}

export interface LeadContactOption {
  leadContactId: number;
  firstName?: string | null;
  lastName?: string | null;
  primaryEmail?: string | null;
}

export const nameOfLead = ({ firstName, lastName, primaryEmail }: LeadContactOption) =>
  [[firstName, lastName].filter(Boolean).join(' '), primaryEmail].filter(Boolean).join(', ');

export interface TenantMatch {
  tenantUserId: number;
  tenantFirstName?: string | null;
  tenantLastName?: string | null;
  tenantEmail?: string | null;
}

/** The first question of a new lead contact. */
export interface FirstInquiry {
  buildingId?: number;
  unitId?: number;
  internalNotes: string;
  leadContactEmail?: string;
  messageContents: string;
  needToUpdateLeadContactEmail: false;
  notifyAgentAndAssignedEmployee: boolean;
  sendMessageToLead: boolean;
  tags: string[];
  attachmentsTemporaryIds: number[];
}

/** What a short form asks; the long one sends the rest too. */
export interface NewLeadContact extends Wishes {
  firstName: string;
  lastName: string;
  email?: string;
  mobilePhoneNumber?: string;
  homePhoneNumber?: string;
  language: 'english' | 'french';
  listingSourceChannelId?: number | null;
  listingSourceMediumId?: number | null;
  inquiry?: FirstInquiry | null;
  [other: string]: unknown;
}

const send = <Reply = unknown>(path: string, method: Method = 'GET', data?: object) =>
  new NetworkRequest(path).prepare({ method, data }).execute<Reply>();

/** What the information's own dialogs change, or what the server only offers. */
const notSaved = [
  'languageOptions',
  'genderOptions',
  'leadContactEmailAddresses',
  'leadContactPhoneNumbers',
  'phoneNumberTypeOptions',
];

/** What the server takes back of a lead contact's information. */
export const savedInformation: ToBody<object> = (newest, edit) => edit(omit(newest as any, notSaved));

async function save(model: ListModel, id: number, before: object, after: object, toBody?: string) {
  await new DataService(model).save(id, {
    endpoint: `/LeadContacts/${id}/${model.urlSuffix}`,
    before,
    after,
    toBody,
  });
  refresh(id);
}

/** A changed e-mail address or phone number. What others have changed of it since it showed stays so. */
async function withTheirs<Entry extends object>(
  id: number,
  shown: Entry,
  entry: object,
  find: (information: LeadContactInformation) => Entry | undefined,
) {
  const { data } = await new DataService(LeadContactDetails.information).syncDetails(id);
  return layOver(find(data ?? {}) ?? shown, editOf({ nickName: null, ...shown }, entry));
}

/** Everything that is open of a lead contact follows. */
function refresh(id: number) {
  const { information, timeline } = LeadContactDetails;
  for (const model of [LeadContact, information, timeline]) {
    new DataService(model).syncDetails(id).catch(() => {});
  }
}

/** Names the records that still need the lead contact: "… Cannot delete a lead contact with inquiries, showings". */
function reasonAgainstDelete(error: RequestError) {
  const { base } = strings.leadsContact.deleteLeadContact;
  const { extraInfo = '' } = error.response!.data as { extraInfo?: string };
  const items = stringToArray(extraInfo).flatMap(
    (kind) => getText(`leadsContact.deleteLeadContact.items.${kind.trim()}`) ?? [],
  );
  return `${errorMessage(error)} ${base}${items.join(', ')}`;
}

/** What is asked and written about lead contacts, beside their list and their records. */
export const LeadContactService = {
  fetchBuildings: () => send<List<IdNameOption<number>>>(leadContact.createOptionBuilding),
  fetchUnits: (buildingId: number) =>
    send<List<UnitOption>>(`${leadContact.createOptionUnits(buildingId)}?start=`),
  fetchListingChannels: () => send<List<IdNameOption<number>>>(leadContact.fetchListingChannels),
  fetchListingMediums: () =>
    send<
      List<{
        listingChannelMediumId: number;
        listingChannelMediumName: string;
        listingChannelMediumNameFr: string;
      }>
    >(leadContact.fetchListingChannelMediums),
  fetchCities: (id: number) =>
    send<List<{ city: string; provinceCode: string }>>(leadContact.fetchCities(id)),
  /** All of them, to choose one from. */
  fetchLeadContacts: () => fetchChoices<LeadContactOption>(`${inquiry.fetchLeadContacts}?truncateSize=10000`),

  /** Whether a lead contact has this address already. */
  async checkEmailExistence(emailAddress: string) {
    const reply = await send<{ isExisting?: boolean }>(leadContact.checkEmailExistence, 'POST', {
      emailAddress,
    });
    return !!reply.isExisting;
  },

  /** Without a connection the new lead contact waits in the offline queue. */
  create: (bodyParams: NewLeadContact) =>
    createRecord({ endpoint: leadContact.create, key: 'CREATE_LEAD_CONTACT', bodyParams }),
  delete: (id: number) =>
    send(leadContact.leadContactDetail(id), 'DELETE').catch((error) => {
      throw errorKey(error) === 'UnableToDeleteLeadContact' ? new Error(reasonAgainstDelete(error)) : error;
    }),

  /** Takes the record as it showed, and what the user changed of it. */
  saveSummary: (id: number, summary: Partial<LeadContactSummary>, changes: Partial<LeadContactSummary>) =>
    save(LeadContact, id, summary, changes),
  saveInformation: (id: number, shown: LeadContactInformation, changes: Partial<LeadContactInformation>) =>
    save(LeadContactDetails.information, id, shown, changes, 'savedInformation'),

  /** Adds the number, or changes the one that showed. */
  async savePhone(
    id: number,
    phone: Omit<ContactPhone, 'contactPhoneNumberId'>,
    shown?: ContactPhone | null,
  ) {
    if (!shown) return send(leadContact.addPhoneNumber(id), 'POST', phone);
    const { contactPhoneNumberId: phoneId } = shown;
    const changed = await withTheirs(id, shown, phone, ({ leadContactPhoneNumbers }) =>
      leadContactPhoneNumbers?.find((one) => one.contactPhoneNumberId === phoneId),
    );
    return send(leadContact.updatePhoneNumber(id, phoneId), 'PUT', changed);
  },
  deletePhone: (id: number, phoneId: number) => send(leadContact.deletePhoneNumber(id, phoneId), 'DELETE'),
  /** Adds the address, or changes the one that showed. */
  async saveEmail(id: number, email: Omit<ContactEmail, 'contactEmailId'>, shown?: ContactEmail | null) {
    if (!shown) return send(leadContact.addEmail(id), 'POST', email);
    const { contactEmailId: emailId } = shown;
    const changed = await withTheirs(id, shown, email, ({ leadContactEmailAddresses }) =>
      leadContactEmailAddresses?.find((one) => one.contactEmailId === emailId),
    );
    return send(leadContact.updateEmail(id, emailId), 'PUT', changed);
  },
  deleteEmail: (id: number, emailId: number) => send(leadContact.deleteEmail(id, emailId), 'DELETE'),
  markEmailPrimary: (id: number, emailId: number) => send(leadContact.markEmailPrimary(id, emailId), 'POST'),
  /** The inquiries that came from this address go with it. */
  moveEmail: (id: number, contactEmailId: number, newLeadContactId: number) =>
    send(leadContact.MoveEmailToNewLeadContact(id), 'POST', {
      contactEmailId,
      isConfirmedMove: true,
      newLeadContactId,
    }),

  fetchPossibleTenants: (id: number) => send<List<TenantMatch>>(leadContact.getPossibleMatchTenants(id)),
  linkTenant: (leadContactId: number, linkToTenantId: number) =>
    send(leadContact.linkToTenant(leadContactId), 'POST', { leadContactId, linkToTenantId }),
  unlinkTenant: (id: number) => send(leadContact.unlinkToTenant(id), 'POST'),

  refresh,
};
