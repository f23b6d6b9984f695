/*
 * Keeps the lead contacts of the sample server in one in-memory array, fills it with invented
 * people when the module loads, and registers the routes that list, show, change and delete them.
 * Seeded and posted contacts both go through createLeadContact, which puts the new record at the
 * front of the array. List rows, summaries and figures are worked out from the records on each
 * request, while changes write straight into the same objects, so the next read shows them. What
 * happens to a contact is told in its timeline, newest entry first.
 */
import type { Hono } from 'hono';
import { wishKeys } from '#/pages/Panel/Leads/leadRequests';
import {
  buildingOf,
  byId,
  employees,
  leases,
  nextId,
  pick,
  plain,
  tenants,
  units,
  userById,
} from '../company';
import { dayAgo, daysAgo } from '../dates';
import type { Row } from '../lists';
import { addList, amount, chip, choice, day, names, only, pickOne, text } from '../lists';
import { addRecord } from '../records';
import { needManager, refuse, whoAsks } from '../session';
import { drawnPicture, uploadedFile } from './files';
import type { Inquiry, Showing } from './leasing';
import { addInquiry, seedLeasing, statusOf } from './leasing';

/** Somebody who asked for a place to live. The record holds all that its pages show and send back. */
export interface LeadContact extends Row {
  id: number;
  firstName: string;
  lastName: string;
  /**
   * Entries carry a contactEmailId from nextId, and the phone entries below a
   * contactPhoneNumberId. The action routes find a single entry by that id, not by its place in
   * the list.
   */
  leadContactEmailAddresses: Row[];
  leadContactPhoneNumbers: Row[];
  inquiries: Inquiry[];
  showings: Showing[];
  applications: Row[];
  timeline: Row[];
  /**
   * Null means not converted. The list's isConverted and leaseStatus, the linked tenant of the
   * summary, the lease proposals and the check before a deletion all rest on this one field.
   */
  linkedTenantId: number | null;
}

/**
 * Deleting splices this array in place, so modules that import it keep seeing the current
 * contacts.
 */
export const leadContacts: LeadContact[] = [];

/**
 * The order matters: a channel's id is its position plus one. The forms get the ids that way and
 * createLeadContact subtracts the one again, so id 2 is 'Kijiji'. Reordering the names would
 * change what an id means.
 */
export const channels = ['Website', 'Kijiji', 'Facebook', 'Walk-in'];
/**
 * Pairs of an English and a French name. The id that the forms get is again the position plus one.
 */
export const mediums = [
  ['E-mail', 'Courriel'],
  ['Phone', 'Téléphone'],
  ['Text message', 'Message texte'],
];

/**
 * Puts an entry at the top of the timeline, so callers have to add entries from oldest to newest.
 * Without a time it takes the present one. The comment is kept as JSON text, which drops keys
 * whose value is undefined, such as the Email of a contact created without one.
 */
const note = (
  contact: LeadContact,
  eventType: string,
  comment: object,
  updatedByUserName: unknown,
  on = '',
) =>
  contact.timeline.unshift({
    eventType,
    eventTime: on || new Date().toISOString(),
    comment: JSON.stringify(comment),
    updatedByUserName,
  });

/**
 * The caller decides whether the address is primary; nothing here looks at the contact's other
 * addresses, so the rule of one primary address is the caller's to keep.
 */
const emailEntry = (contactEmailAddress: string, isPrimary: boolean, nickName = '') => ({
  contactEmailId: nextId(),
  contactEmailAddress,
  nickName,
  isPrimary,
});
const phoneEntry = (phoneNumber: string, phoneNumberType: string) => ({
  contactPhoneNumberId: nextId(),
  phoneNumber,
  phoneNumberType,
  nickName: null,
});

/** Makes a lead contact of what a form has sent. */
export function createLeadContact(body: Row, createdBy: unknown, on = new Date().toISOString()) {
  // These four are taken out so that the spread below does not copy them to the record as loose
  // fields: addresses and numbers become entries with ids, and the inquiry is added separately.
  const { email, mobilePhoneNumber: mobile, homePhoneNumber: home, inquiry, ...values } = body;
  // The order decides who wins. Fields above the spread are defaults that the form may replace;
  // those below it are set here whatever the form sends, so a posted id, timeline or
  // linkedTenantId has no effect. A missing listingSourceChannelId counts as 1 and gives
  // 'Website'; an id of 4 gives channels[3], 'Walk-in'.
  const contact: LeadContact = {
    firstName: '',
    lastName: '',
    gender: 'NotSpecified',
    annualIncome: null,
    internalNotes: '',
    tags: [],
    leadContactAssignedTeamMembers: [],
    listingChannel: channels[Number(body.listingSourceChannelId ?? 1) - 1],
    ...values,
    language: body.language === 'french' ? 'French' : 'English',
    id: nextId(),
    lastUpdateDate: on,
    leadContactEmailAddresses: email ? [emailEntry(email, true)] : [],
    leadContactPhoneNumbers: [
      ...(mobile ? [phoneEntry(mobile, 'Mobile')] : []),
      ...(home ? [phoneEntry(home, 'Home')] : []),
    ],
    inquiries: [],
    showings: [],
    applications: [],
    timeline: [],
    linkedTenantId: null,
  };
  // Newest first, which also means that the seeding below has to run from the oldest contact to
  // the latest.
  leadContacts.unshift(contact);
  // Renamed because the keys inside timeline comments start with a capital, unlike the fields of
  // the record.
  const { firstName: FirstName, lastName: LastName } = contact;
  note(
    contact,
    'LeadContactCreated',
    { LeadContactId: contact.id, FirstName, LastName, Email: email },
    createdBy,
    on,
  );
  // Only a form sends an inquiry along. The seeded people have none here and get theirs from
  // seedLeasing after this function has returned.
  if (inquiry) {
    addInquiry(
      contact,
      { ...inquiry, messageContents: inquiry.messageContents || 'New inquiry' },
      createdBy,
      on,
    );
    note(contact, 'NewInquiryCreated', { MessageContents: inquiry.messageContents }, createdBy, on);
  }
  return contact;
}

/**
 * The text runs over several lines, so the trim is needed to take the line breaks and indentation
 * off the first name of each line.
 */
const people =
  `Léa Fortin,Samuel Roy,Nadia Benali,Thomas Clark,Jade Pelletier,Ivan Petrov,Camille Ouellet,Ryan Moore,
  Aïcha Diallo,Hugo Lavoie,Mei Chen,Olivier Caron,Sarah Cohen,Karim Aziz,Emma Lefebvre,Lucas Martin,Zoé Girard,
  Peter Novak,Rosalie Dubé,Amir Hosseini,Clara Simard,Diego Alvarez`
    .split(',')
    .map((name) => name.trim());

// Runs while the module loads, so the constants it reaches, such as channels, note and emailEntry,
// must stand above it. The member function may stand below because function declarations are
// hoisted.
for (const [index, name] of people.entries()) {
  // Expects exactly one space in a name: a third word would be lost.
  const [firstName, lastName] = name.split(' ') as [string, string];
  // The oldest is longer ago than the list shows at first.
  const on = daysAgo(200 - index * 9, index);
  // The multipliers in this loop only spread the picks, so that neighbouring contacts differ. They
  // depend on the index alone, so a restart picks the same values.
  const unit = pick(units, index * 7 + 9);
  // Links the contacts at 2, 8, 14 and 20 to a tenant; the others stay unconverted.
  const tenant = index % 6 === 2 ? pick(tenants, index * 2) : undefined;
  // The remainders vary what is filled in, so that the pages also show gaps. Index 0 has a home
  // number, no income, a tag and a portrait; index 1 has an income of 40500 and none of the other
  // three. Index 5 gets channel id 1 + 5 % 4 = 2.
  const contact = createLeadContact(
    {
      firstName,
      lastName,
      email: `${plain(firstName)}.${plain(lastName)}@example.com`,
      mobilePhoneNumber: `+1514555${7000 + index}`,
      homePhoneNumber: index % 3 ? undefined : `+1514555${7100 + index}`,
      language: index % 2 ? 'french' : 'english',
      listingSourceChannelId: 1 + (index % channels.length),
      jobTitle: pick(['Nurse', 'Teacher', 'Cook', null], index),
      companyName: pick(['CHUM', 'École Saint-Denis', null], index),
      dateOfBirth: `${1970 + index}-06-15`,
      annualIncome: index % 4 ? 38_000 + index * 2500 : null,
      isCatsAllowed: index % 2 === 0,
      hasGym: index % 3 === 0,
      dishwasherIncluded: index % 4 !== 1,
      desiredMoveInDate: dayAgo(-30 - index),
      desiredPriceRangeMin: 900,
      desiredPriceRangeMax: 1500 + index * 20,
      desiredBedroomsMin: 1,
      desiredBedroomsMax: 1 + (index % 3),
      desiredCity: pick(['Montréal', 'Québec', null], index),
      desiredCityProvinceCode: pick(['QC', 'QC', null], index),
      internalNotes: index % 3 ? '' : '<p>Prefers to be called <strong>after 5 p.m.</strong></p>',
      tags: index % 4 ? [] : ['Hot lead'],
      leadContactAssignedTeamMembers: [member(pick(employees, index))],
      portraitStorageItem:
        index % 5 ? null : { id: nextId(), fileName: 'portrait.svg', previewUrl: drawnPicture(firstName) },
    },
    pick(employees, index).name,
    on,
  );
  // Has to be set afterwards, since createLeadContact starts each contact with null.
  contact.linkedTenantId = tenant?.id ?? null;
  // Must come before the note below, which reads the first activity of the first inquiry. Until
  // this call the contact's inquiries are empty and that read would throw.
  seedLeasing(contact, index, unit.id, on);
  note(
    contact,
    'NewInquiryCreated',
    { MessageContents: contact.inquiries[0]!.activities[0]!.activityContent },
    null,
    on,
  );
  // Contacts at an odd index end here; the even ones get one more entry. The latest even one,
  // index 20, was created 200 - 20 * 9 = 20 days ago, so an update three days ago still belongs on
  // top of its timeline.
  if (index % 2) continue;
  const Properties = [{ PropertyName: 'DesiredCity', OldValue: 'Laval', NewValue: 'Montréal' }];
  note(contact, 'LeadContactInfoUpdated', { Properties }, 'Claire Fontaine', daysAgo(3));
}

function member({ userId, name }: (typeof employees)[number]) {
  return { employeeUserId: userId, employeeName: name };
}

/**
 * Goes by the flag alone, so the answer is null also for a contact that has addresses but none
 * marked primary. Deleting or moving the primary address leads to that, as neither marks another
 * one.
 */
export const primaryEmailOf = ({ leadContactEmailAddresses }: LeadContact) =>
  leadContactEmailAddresses.find(({ isPrimary }) => isPrimary)?.contactEmailAddress ?? null;
/** A lead contact without an address gets the one that a form has asked for. */
export function takeEmail(contactId: unknown, { needToUpdateLeadContactEmail, leadContactEmail }: Row) {
  // The caller must pass the id of an existing contact; the lookup is not checked.
  const contact = byId(leadContacts, contactId)!;
  // A primary address that is already there is never replaced: the new one is added only if the
  // form asks for it, sends one, and the contact has no primary.
  if (needToUpdateLeadContactEmail && leadContactEmail && !primaryEmailOf(contact))
    contact.leadContactEmailAddresses.push(emailEntry(leadContactEmail, true));
}
/**
 * Gives the first number of that type, so a second mobile number shows in the list's phoneNumber
 * but not in the summary.
 */
const phoneOf = (contact: LeadContact, type: string) =>
  contact.leadContactPhoneNumbers.find(({ phoneNumberType }) => phoneNumberType === type)?.phoneNumber ??
  null;
/**
 * One unit for each inquiry, in the order of the inquiries. An inquiry whose unit is not found
 * adds nothing, because flatMap flattens the empty array away. Two inquiries about one unit give
 * it twice, so callers that want distinct values must remove the repeats.
 */
const unitsOf = ({ inquiries }: LeadContact) => inquiries.flatMap(({ unitId }) => byId(units, unitId) ?? []);

/**
 * The spread makes a new top-level object, so the derived fields never reach the stored contact,
 * though the nested arrays are still shared with it. The status comes from the first inquiry,
 * which is taken to be the latest.
 */
function contactRow(contact: LeadContact) {
  const asked = unitsOf(contact);
  return {
    ...contact,
    name: `${contact.firstName} ${contact.lastName}`,
    primaryEmail: primaryEmailOf(contact),
    phoneNumber: contact.leadContactPhoneNumbers.map(({ phoneNumber }) => phoneNumber),
    numberOfInquiries: contact.inquiries.length,
    lastInquiryStatus: contact.inquiries[0]?.inquiryStatus ?? null,
    leaseStatus: contact.linkedTenantId ? 'Active' : 'None',
    isConverted: !!contact.linkedTenantId,
    buildings: [...new Set(asked.map((unit) => buildingOf(unit).name))].join(', '),
    units: asked.map(({ name }) => name).join(', '),
  };
}

/** The figures above a list of leads or inquiries. */
export function leasingFigures(rows: Row[], channelOf: (row: Row) => string) {
  // Relies on rows that carry isConverted, as those of contactRow do; raw contacts lack the field
  // and would count as not converted.
  const converted = rows.filter(({ isConverted }) => isConverted).length;
  // Rates are fractions from 0 to 1, and an empty list gives 0 instead of dividing by zero. With
  // 22 rows of which 4 are converted, the active rate is 4 / 22, about 0.18, and the draft one
  // uses half the count, rounded down: 2 / 22, about 0.09.
  const conversion = (count: number, leaseAgreementStatusList: string[]) => ({
    conversionRate: rows.length ? count / rows.length : 0,
    leaseAgreementStatusList,
    totalConvertedItemsCount: count,
    totalLeasesCount: count,
  });
  return {
    totalItemCount: rows.length,
    itemsCountPerChannel: channels.map((channelName) => {
      // Compares by name. A row whose channel is not among the known ones still counts in the
      // total, so the shares may add up to less than 1.
      const itemCount = rows.filter((row) => channelOf(row) === channelName).length;
      return { channelName, itemCount, percentageInTotal: rows.length ? itemCount / rows.length : 0 };
    }),
    activeLeaseConversionStatistics: conversion(converted, ['Active', 'Upcoming', 'Expired']),
    draftLeaseConversionStatistics: conversion(Math.floor(converted / 2), ['Pending']),
  };
}

/**
 * Field names parted by blanks or line breaks. A new field of the record stays out of the summary
 * until it is named here.
 */
const toldInSummary = `firstName lastName portraitStorageItem jobTitle gender annualIncome desiredMoveInDate
  desiredPriceRangeMin desiredPriceRangeMax desiredBedroomsMin desiredBedroomsMax desiredBathroomsMin
  desiredBathroomsMax desiredCity desiredCityProvinceCode leadContactAssignedTeamMembers tags internalNotes
  language dateOfBirth workPhoneNumberExtension facebook linkedIn twitter website isSmoker hasCat hasDog
  needsWheelChair ${wishKeys.join(' ')}`;
/**
 * Names the whole phone and e-mail lists, with their ids, since this page edits single entries.
 * The summary shows one address and one number of each type instead.
 */
const toldInInformation = `firstName lastName language dateOfBirth gender companyName jobTitle currentAddress
  secondaryAddress leadContactPhoneNumbers leadContactEmailAddresses annualIncome isSmoker needsWheelChair hasCat
  hasDog portraitStorageItem facebook linkedIn twitter website`;

/**
 * Reshapes the record for its page without changing it. The age is a plain difference of calendar
 * years: somebody born on 1990-06-15 is 35 all through 2025.
 */
function summaryOf(contact: LeadContact) {
  const tenant = byId(tenants, contact.linkedTenantId);
  const asked = unitsOf(contact);
  // A Set compares objects by identity, so this drops repeats only as long as buildingOf gives the
  // same object for units of the same building.
  const buildings = [...new Set(asked.map(buildingOf))];
  return {
    ...only(contact, toldInSummary),
    primaryEmail: primaryEmailOf(contact),
    mobilePhoneNumber: phoneOf(contact, 'Mobile'),
    homePhoneNumber: phoneOf(contact, 'Home'),
    workPhoneNumber: phoneOf(contact, 'Work'),
    age: contact.dateOfBirth ? new Date().getFullYear() - Number(contact.dateOfBirth.slice(0, 4)) : null,
    interestUnitsList: buildings.map((building) => ({
      buildingName: building.name,
      buildingAddress: building.address,
      interestUnits: asked
        .filter(({ buildingId }) => buildingId === building.id)
        .map(({ id, name }) => ({ unitId: id, unitName: name })),
    })),
    linkedTenant: tenant && {
      linkedTenantUserId: tenant.id,
      linkedTenantName: tenant.name,
      linkedTenantEmail: tenant.email,
      linkedTenantMobileNumber: tenant.phone,
    },
  };
}

/**
 * An unlinked contact needs no case of its own: its null is in no lease's tenantIds, so the list
 * comes out empty.
 */
const proposalsOf = ({ linkedTenantId }: LeadContact) =>
  leases
    .filter(({ tenantIds }) => tenantIds.includes(linkedTenantId!))
    .map(({ status, start, unitId }) => ({
      leaseStatus: status,
      documentStatus: status === 'Active' ? 'Completed' : 'None',
      units: [byId(units, unitId)!.name],
      start,
    }));

/**
 * The fields whose changes are told in the timeline, with the capital that its entries use.
 */
const told = ['FirstName', 'LastName', 'JobTitle', 'SecondaryAddress', 'DesiredCity'];

/**
 * Compares first and merges afterwards: once the body is assigned, the old values are gone and no
 * difference would be found.
 */
function change(contact: LeadContact, body: Row, userId: number) {
  // Turns a name from the timeline into the record's key: 'JobTitle' becomes 'jobTitle'.
  const keyOf = (name: string) => name[0]!.toLowerCase() + name.slice(1);
  // A field counts only if the body holds it and its value differs, so sending an unchanged form
  // back leaves no entry.
  const Properties = told
    .filter((name) => keyOf(name) in body && body[keyOf(name)] !== contact[keyOf(name)])
    .map((name) => ({ PropertyName: name, OldValue: contact[keyOf(name)], NewValue: body[keyOf(name)] }));
  // Filled in before the merge, so that the stored portrait already has the address to show it
  // from.
  const portrait = body.portraitStorageItem;
  // A new one is named by its upload.
  if (portrait && !portrait.previewUrl) portrait.previewUrl = uploadedFile(portrait.id).url;
  // Merges the whole body, not only the told fields. A change of, say, the language therefore
  // moves lastUpdateDate but adds nothing to the timeline.
  Object.assign(contact, body, { lastUpdateDate: new Date().toISOString() });
  if (Properties.length) note(contact, 'LeadContactInfoUpdated', { Properties }, userById(userId)?.name);
}

export function addLeadContacts(api: Hono) {
  addList(api, 'LeadContacts', {
    // A function, so each request builds its rows from the contacts as they are then.
    rows: () => leadContacts.map(contactRow),
    columns: {
      name: text,
      phoneNumber: names,
      primaryEmail: text,
      buildings: chip,
      units: choice,
      lastInquiryStatus: { ...pickOne, isDefaultFilter: true },
      numberOfInquiries: amount,
      lastUpdateDate: day,
      isConverted: { typeName: 'boolean', filterable: true },
    },
    permissions: { canCreateLeadContact: true },
    data: (rows) => leasingFigures(rows, ({ listingChannel }) => listingChannel),
  });

  // Shared by the two records below, so saving the summary or the information page changes the
  // same contact and writes to the same timeline.
  const record = {
    rows: () => leadContacts,
    change: (one: LeadContact, body: Row, user: { UserId: number }) => change(one, body, user.UserId),
  };
  addRecord(api, 'LeadContacts', {
    ...record,
    details: summaryOf,
    suffix: 'Summary',
    documentType: 'LeadContactDocument',
  });
  addRecord(api, 'LeadContacts/:id/Information', {
    ...record,
    details: (contact) => ({
      ...only(contact, toldInInformation),
      phoneNumberTypeOptions: ['Mobile', 'Home', 'Work', 'Other', 'Custom'],
      languageOptions: ['English', 'French'],
      genderOptions: ['NotSpecified', 'Male', 'Female'],
    }),
  });

  // Takes ids from a path, which are text, and from a body. Callers use the result at once as a
  // contact, so refuse has to end the request and not return.
  const find = (id: unknown) => byId(leadContacts, id) ?? refuse(404, 'This lead contact does not exist.');
  // The keys are the ends of the paths and the functions make the lists. The contact is looked up
  // before the function runs, so an unknown id gets a 404 even from the lists that do not look at
  // the contact.
  const lists: Record<string, (contact: LeadContact) => unknown[]> = {
    Timeline: ({ timeline }) => timeline,
    AssignedTeamMemberOptions: () => employees.map(({ userId, name }) => ({ userId, name })),
    'Summary/LeaseProposals': proposalsOf,
    'Summary/Showings': ({ showings }) =>
      showings.map((showing) => ({
        showingId: showing.id,
        leadContactId: showing.leadContactId,
        showingStatus: statusOf(showing),
        showingDate: showing.showingStartTime,
        internalNotes: showing.internalNotes,
      })),
    'Summary/Inquiries': ({ inquiries }) =>
      inquiries.map(({ id, dateCreated, unitId, activities }) => ({
        inquiryId: id,
        created: dateCreated,
        unitName: byId(units, unitId)?.name,
        lastMessageContent: activities.findLast(({ activityContent }) => activityContent)?.activityContent,
      })),
    'Summary/RentalApplications': ({ applications }) =>
      applications.map((one) =>
        only(one, 'rentalApplicationNumber createdDate stageName stageColor isCancelled numberOfApplicants'),
      ),
    'action/GetPossibleMatchTenants': () =>
      tenants.slice(0, 12).map(({ id, name, email }) => {
        // The first word is the first name and the rest the last name: 'Ana Maria Silva' gives
        // 'Ana' and 'Maria Silva'.
        const [tenantFirstName, ...rest] = name.split(' ');
        return { tenantUserId: id, tenantFirstName, tenantLastName: rest.join(' '), tenantEmail: email };
      }),
  };
  for (const [path, list] of Object.entries(lists))
    api.get(`/LeadContacts/:id{[0-9]+}/${path}`, (c) => c.json({ list: list(find(c.req.param('id'))) }));

  api.post('/LeadContacts', async (c) => {
    needManager(c);
    const { id } = createLeadContact(await c.req.json(), userById(whoAsks(c).UserId)?.name);
    return c.json({ id });
  });
  api.delete('/LeadContacts/:id{[0-9]+}', (c) => {
    needManager(c);
    const contact = find(c.req.param('id'));
    // Each line gives its word or something falsy (0 or null), which the filter drops. Two
    // showings and a linked tenant give 'Showing, ConvertedTenant', and the contact stays.
    const kinds = [
      contact.inquiries.length && 'Inquiry',
      contact.showings.length && 'Showing',
      contact.linkedTenantId && 'ConvertedTenant',
    ].filter(Boolean);
    if (kinds.length)
      return c.json(
        {
          errorKey: 'UnableToDeleteLeadContact',
          errorMessage: 'This lead contact is still in use.',
          extraInfo: kinds.join(', '),
        },
        400,
      );
    leadContacts.splice(leadContacts.indexOf(contact), 1);
    return c.json({});
  });

  api.post('/LeadContacts/action/CheckEmailExistence', async (c) => {
    const { emailAddress } = await c.req.json();
    // Looks through the addresses of all contacts, primary or not. The comparison is exact, so a
    // difference in case makes an address count as new.
    const all = leadContacts.flatMap(({ leadContactEmailAddresses }) => leadContactEmailAddresses);
    return c.json({ isExisting: all.some((one) => one.contactEmailAddress === emailAddress) });
  });

  /** A change of one e-mail address or phone number: the number in the path is its id. */
  const act = (name: string, run: (contact: LeadContact, body: Row, id: number) => void) =>
    api.all(`/LeadContacts/:id{[0-9]+}/action/${name}`, async (c) => {
      needManager(c);
      // Several actions, such as a deletion, need no body; a missing or unreadable one becomes an
      // empty object instead of failing the request.
      const body = await c.req.json().catch(() => ({}));
      // Reads the entry's id from the last part of the path:
      // '/LeadContacts/12/action/DeleteEmail/34' gives 34. For an action without an entry, such as
      // AddEmail, this is NaN, and those handlers do not use it.
      run(find(c.req.param('id')), body, Number(c.req.path.split('/').at(-1)));
      return c.json({});
    });
  // Returns a new array, so the result must be assigned back to the contact. An unknown id leaves
  // the same entries.
  const without = (list: Row[], key: string, id: number) => list.filter((one) => one[key] !== id);
  // The new id comes after the spread so that one sent in the body cannot take its place.
  act('AddPhoneNumber', (contact, body) =>
    contact.leadContactPhoneNumbers.push({ ...body, contactPhoneNumberId: nextId() }),
  );
  // An id that is not found makes the body go into a throwaway object: nothing changes and the
  // answer is the same as after a success.
  act('UpdatePhoneNumber/:entry', (contact, body, id) =>
    Object.assign(contact.leadContactPhoneNumbers.find((one) => one.contactPhoneNumberId === id) ?? {}, body),
  );
  act('DeletePhoneNumber/:entry', (contact, _, id) => {
    contact.leadContactPhoneNumbers = without(contact.leadContactPhoneNumbers, 'contactPhoneNumberId', id);
  });
  act('AddEmail', (contact, body) =>
    contact.leadContactEmailAddresses.push({ ...body, contactEmailId: nextId() }),
  );
  act('UpdateEmail/:entry', (contact, body, id) =>
    Object.assign(contact.leadContactEmailAddresses.find((one) => one.contactEmailId === id) ?? {}, body),
  );
  act('DeleteEmail/:entry', (contact, _, id) => {
    contact.leadContactEmailAddresses = without(contact.leadContactEmailAddresses, 'contactEmailId', id);
  });
  // Sets the flag on each address instead of only the chosen one, which clears the former primary
  // in the same pass.
  act('MarkEmailPrimary/:entry', (contact, _, id) => {
    for (const one of contact.leadContactEmailAddresses) one.isPrimary = one.contactEmailId === id;
  });
  // The receiving contact is looked up before anything is removed, so an unknown one gives a 404
  // and leaves the address where it was. The moved entry keeps its id but loses the primary flag,
  // so that the receiver does not end up with two primaries.
  act('MoveEmailToNewLeadContact', (contact, { contactEmailId, newLeadContactId }) => {
    const moved = contact.leadContactEmailAddresses.find((one) => one.contactEmailId === contactEmailId);
    find(newLeadContactId).leadContactEmailAddresses.push({ ...moved, isPrimary: false });
    contact.leadContactEmailAddresses = without(
      contact.leadContactEmailAddresses,
      'contactEmailId',
      contactEmailId,
    );
  });
  act('LinkToTenant', (contact, { linkToTenantId }) => {
    contact.linkedTenantId = linkToTenantId;
  });
  // Besides showing the contact as unconverted again, this takes away one of the three reasons
  // that block its deletion.
  act('UnlinkToTenant', (contact) => {
    contact.linkedTenantId = null;
  });

  // The choices of the forms
  api.get('/LeadContacts/CreateOptions/Cities', (c) =>
    c.json({
      list: [
        { city: 'Montréal', provinceCode: 'QC' },
        { city: 'Saint-Laurent', provinceCode: 'QC' },
        { city: 'Ottawa', provinceCode: 'ON' },
      ],
    }),
  );
  api.get('/Listing/CreateOptions/ListingChannels', (c) =>
    c.json({ list: channels.map((name, index) => ({ id: index + 1, name })) }),
  );
  api.get('/Listing/CreateOptions/ListingChannelMediums', (c) =>
    c.json({
      list: mediums.map(([listingChannelMediumName, listingChannelMediumNameFr], index) => ({
        listingChannelMediumId: index + 1,
        listingChannelMediumName,
        listingChannelMediumNameFr,
      })),
    }),
  );
}
