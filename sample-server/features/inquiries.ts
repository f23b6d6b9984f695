/*
 * Serves the inquiries of people looking for a home: the list, the details, changes, messages and
 * the choices of the forms. Inquiries live inside their lead contacts, so each lookup goes through
 * leadContacts and changes the object found there. toRow puts an inquiry together with its
 * contact, building and messages; toDetails builds on it, and change compares two such rows to see
 * what to log. Messages and files become activities through tell, while log writes the history.
 * Loading the module also gives the first inquiry some files.
 */
import type { Hono } from 'hono';
import { buildings, byId, employees, leaseOf, tenants, units, userById } from '../company';
import type { Row } from '../lists';
import { addList, chip, choice, day, names, only, pickOne, text } from '../lists';
import { addFile, addRecord } from '../records';
import type { Claims } from '../session';
import { needManager, refuse, whoAsks } from '../session';
import { drawnDocument, drawnPicture, uploadedFile } from './files';
import { channels, leadContacts, leasingFigures, mediums, primaryEmailOf, takeEmail } from './leadContacts';
import type { Inquiry } from './leasing';
import { addInquiry, log, statusOf, subStatuses, tell } from './leasing';
import { isFrench } from './users';

/**
 * A new list at each call, but with the stored objects in it, so changing one of them lasts.
 */
const allInquiries = () => leadContacts.flatMap(({ inquiries }) => inquiries);
const contactOf = ({ leadContactId }: Inquiry) => byId(leadContacts, leadContactId)!;
/**
 * Gives undefined when no sub-status is set or the id is unknown; toRow turns that into null.
 */
const subStatusOf = ({ subStatusId }: Inquiry) =>
  Object.values(subStatuses)
    .flat()
    .find(({ inquirySubStatusId }) => inquirySubStatusId === subStatusId);

function toRow(inquiry: Inquiry, user: Claims) {
  const contact = contactOf(inquiry);
  // Picks the messages out by the name of their type, so entries like AttachmentsAdded do not
  // count. An inquiry needs at least one message, since the first and the last are read below
  // without a fallback.
  const messages = inquiry.activities.filter(({ activityType }) => /Message|Conversation/.test(activityType));
  const last = messages.at(-1)!;
  const isFromLead = ({ creatorType }: Row) => creatorType === 'LeadContact';
  const { firstName, lastName } = contact;
  const phoneNumbers = contact.leadContactPhoneNumbers.map(({ phoneNumber }) => phoneNumber);
  const primaryEmail = primaryEmailOf(contact);
  // The stored fields come first and the worked out ones after them. Setting activities and
  // histories to undefined keeps them out of the JSON. A message that is neither from the lead nor
  // visible to them is internal and counts in neither number.
  return {
    ...inquiry,
    activities: undefined,
    histories: undefined,
    firstName,
    lastName,
    phoneNumbers,
    primaryEmail,
    contactEmails: contact.leadContactEmailAddresses.map(({ contactEmailAddress }) => contactEmailAddress),
    leadContactName: `${firstName} ${lastName}`,
    leadContactPhoneNumbers: phoneNumbers,
    leadContactPrimaryEmail: primaryEmail,
    channel: contact.listingChannel,
    buildingName: byId(buildings, inquiry.buildingId)?.name,
    unitName: byId(units, inquiry.unitId)?.name ?? null,
    inquirySubStatus:
      subStatusOf(inquiry)?.[isFrench(user) ? 'inquirySubStatusFr' : 'inquirySubStatusEn'] ?? null,
    inquirySubStatusOrder: inquiry.subStatusId,
    message: messages[0]!.activityContent,
    numberOfMessagesFromLead: messages.filter(isFromLead).length,
    numberOfMessagesToLead: messages.filter((one) => !isFromLead(one) && one.isVisibleToLeadContact).length,
    lastMessageContent: last.activityContent,
    lastMessageSenderName: last.creatorName,
    lastMessageSenderType: last.creatorType,
    isLastMessageInternal: !last.isVisibleToLeadContact,
    isConverted: !!contact.linkedTenantId,
  };
}

/** What the details repeat of the row. */
const told = `id leadContactId inquiryStatus inquirySubStatus internalNotes tags createdBy channel firstName lastName
   primaryEmail phoneNumbers numberOfMessagesToLead`;

/**
 * Takes the fields in told from the row, so both tell the same, and adds what only the page needs.
 * An inquiry with a createdBy has no source e-mail and no client address.
 */
function toDetails(inquiry: Inquiry, user: Claims) {
  const contact = contactOf(inquiry);
  const tenant = byId(tenants, contact.linkedTenantId);
  // The first word is the first name and all others the last name, so three words become one and
  // two. Without a tenant the list is empty and linkedTenant is left out.
  const [linkedTenantFirstName, ...rest] = tenant?.name.split(' ') ?? [];
  // Channel ids are places in the list counted from 1, so the first channel has id 1 and its name
  // is read at 0. A channel that is not in the list gets 0 and therefore no name. An id stored
  // with the inquiry wins over the contact's channel.
  const channelId = inquiry.listingSourceChannelId ?? channels.indexOf(contact.listingChannel) + 1;
  const mediumId = inquiry.listingSourceMediumId ?? 1;
  return {
    ...only(toRow(inquiry, user), told),
    inquirySubStatusOptions: Object.entries(subStatuses).map(([inquiryStatusName, list]) => ({
      inquiryStatusName,
      subStatuses: list,
    })),
    inquiryActivities: inquiry.activities,
    histories: inquiry.histories,
    leadContactPortrait: contact.portraitStorageItem,
    leadContactAssignedTeamMembers: contact.leadContactAssignedTeamMembers,
    leadContactLinkedShowings: contact.showings.map((showing) => ({
      showingStatus: statusOf(showing),
      showingResult: showing.showingResult,
      showingDate: showing.showingStartTime,
      showingStartTime: showing.showingStartTime,
    })),
    linkedTenant: tenant && {
      linkedTenantUserId: tenant.id,
      linkedTenantFirstName,
      linkedTenantLastName: rest.join(' '),
      linkedTenantEmail: tenant.email,
      linkedTenantMobileNumber: tenant.phone,
    },
    hasCreditCheckApplication: contact.applications.length > 0,
    sourceEmail: inquiry.createdBy ? null : primaryEmailOf(contact),
    originalSenderEmailAddress: 'listings@example.com',
    originalFromEmailAddress: primaryEmailOf(contact),
    clientIpAddress: inquiry.createdBy ? null : '203.0.113.17',
    mailToLeadEmailAddress: `inquiry-${inquiry.id}@mail.sample.test`,
    listingSourceChannelId: channelId,
    listingSourceChannelName: channels[channelId - 1],
    listingSourceMediumId: mediumId,
    listingSourceMediumName: mediums[mediumId - 1]?.[isFrench(user) ? 1 : 0],
  };
}

/** Takes only what was sent. The sub-status comes by its id, or by its name as a conversation tells it. */
function change(inquiry: Inquiry, { inquirySubStatus, ...values }: Row, user: Claims) {
  // Has to be taken before the assignment below, which changes the inquiry itself.
  const before = toRow(inquiry, user);
  Object.assign(inquiry, values);
  if (inquirySubStatus != null) {
    const options = Object.values(subStatuses).flat();
    // Compared as text, so the number 3 and the text '3' find the same one, as do both names. If
    // nothing fits, the old sub-status stays.
    const chosen = options.find(
      ({ inquirySubStatusId: id, inquirySubStatusEn: en, inquirySubStatusFr: fr }) =>
        [String(id), en, fr].includes(String(inquirySubStatus)),
    );
    if (chosen) inquiry.subStatusId = chosen.inquirySubStatusId;
  }
  const after = toRow(inquiry, user);
  // Notes, tags and other fields change without an entry in the history.
  if (before.inquiryStatus === after.inquiryStatus && before.inquirySubStatus === after.inquirySubStatus)
    return;
  // The sub-status is logged by its name in the language of the user who made the change.
  log(inquiry, 'InquiryStatusChanged', {
    OldStatus: before.inquiryStatus,
    OldSubStatus: before.inquirySubStatus,
    NewStatus: after.inquiryStatus,
    NewSubStatus: after.inquirySubStatus,
  });
}

/** Files that were uploaded before join the inquiry and its conversation. */
function attach(
  inquiry: Inquiry,
  { attachmentsTemporaryIds: ids = [], isNotifyLeadContact }: Row,
  user: { id: number; name?: string },
) {
  // Without files there should be no empty entry in the conversation.
  if (!ids.length) return;
  const fileList = ids.map((id: number) => {
    const file = uploadedFile(id);
    const isImage = file.contentType.startsWith('image');
    // The upload becomes a file record of this inquiry, and its id, not the temporary one, goes
    // into the conversation.
    const { id: fileId } = addFile({
      ...file,
      documentType: 'InquiryDocument',
      entityId: inquiry.id,
      list: isImage ? 'Images' : 'Documents',
      uploaderId: user.id,
    });
    // Takes what follows the last dot: plan.final.pdf gives .pdf. A name without a dot comes back
    // whole, with a dot before it.
    const fileExtension = `.${file.fileName.split('.').at(-1)}`;
    return {
      fileId: String(fileId),
      fileName: file.fileName,
      fileExtension,
      fileType: isImage ? 'image' : 'document',
      url: file.url,
    };
  });
  // One entry for all files together. They are visible to the lead unless the form says no, while
  // a message is internal unless the form says yes.
  tell(inquiry, 'AttachmentsAdded', {
    fileList,
    creatorName: user.name,
    isVisibleToLeadContact: isNotifyLeadContact ?? true,
  });
}

// What the newest one has sent along: a picture can stand among the documents too.
const sent = [
  { fileName: 'Kitchen wishes.png', list: 'Images', visibleToTenants: true },
  { fileName: 'Identity card.png', list: 'Documents' },
  { fileName: 'Pay slip.pdf', list: 'Documents' },
] as const;
// Runs while loading and needs the first lead contact to have an inquiry already. The ending
// decides whether the address leads to a drawn picture or a document; the list is set apart from
// that.
for (const file of sent) {
  const draw = file.fileName.endsWith('.pdf') ? drawnDocument : drawnPicture;
  addFile({
    ...file,
    documentType: 'InquiryDocument',
    entityId: leadContacts[0]!.inquiries[0]!.id,
    url: draw(file.fileName),
    uploaderId: employees[0]!.userId,
  });
}

/**
 * Registers the addresses for inquiries. Rows are made for the user who asks, as the name of the
 * sub-status depends on the language.
 */
export function addInquiries(api: Hono) {
  addList(api, 'Inquiries', {
    rows: (user) => allInquiries().map((inquiry) => toRow(inquiry, user)),
    columns: {
      firstName: text,
      lastName: text,
      inquiryStatus: pickOne,
      inquirySubStatus: chip,
      buildingName: chip,
      unitName: choice,
      channel: choice,
      primaryEmail: text,
      phoneNumbers: { ...names, filterable: false, hidden: false },
      tags: names,
      createdBy: choice,
      dateCreated: day,
      isConverted: { typeName: 'boolean', filterable: true },
    },
    permissions: { canCreateInquiries: true, canViewTagList: true },
    // The figures are made from the rows, grouped by channel.
    data: (rows) => leasingFigures(rows, ({ channel }) => channel),
  });
  addRecord(api, 'Inquiries', {
    rows: allInquiries,
    details: toDetails,
    permissions: () => ({ canEditInquiryStatus: true }),
    documentType: 'InquiryDocument',
    change,
  });

  const find = (id: unknown) => byId(allInquiries(), id) ?? refuse(404, 'This inquiry does not exist.');
  api.post('/Inquiries', async (c) => {
    needManager(c);
    const body: Row = await c.req.json();
    const contact = byId(leadContacts, body.leadContactId) ?? refuse(400, 'Choose a lead contact.');
    const user = userById(whoAsks(c).UserId)!;
    takeEmail(contact.id, body);
    // Comes before attach, which needs the id of the new inquiry for the file records.
    const inquiry = addInquiry(contact, body, user.name);
    attach(inquiry, body, { id: user.userId, name: user.name });
    return c.json({ id: inquiry.id });
  });
  api.post('/Inquiries/:id{[0-9]+}/action/CreateMessage', async (c) => {
    needManager(c);
    const inquiry = find(c.req.param('id'));
    const body: Row = await c.req.json();
    const { userId: id, name } = userById(whoAsks(c).UserId)!;
    takeEmail(inquiry.leadContactId, body);
    // With files alone no message is added. The flag decides both the type and whether the lead
    // can see it, so the two cannot disagree.
    if (body.messageContents)
      tell(inquiry, body.isNotifyLeadContact ? 'NewInquiryMessage' : 'InternalMessage', {
        activityContent: body.messageContents,
        isVisibleToLeadContact: !!body.isNotifyLeadContact,
        creatorName: name,
      });
    attach(inquiry, body, { id, name });
    // Logged for files alone as well, then without contents.
    log(inquiry, 'NewInquiryMessageAdded', { MessageContents: body.messageContents });
    return c.json({});
  });

  // The choices of the forms
  api.get('/Inquiries/CreateOptions/LeadContacts', (c) =>
    c.json({
      list: leadContacts.map((contact) => ({
        leadContactId: contact.id,
        firstName: contact.firstName,
        lastName: contact.lastName,
        primaryEmail: primaryEmailOf(contact),
      })),
    }),
  );
  api.get('/Inquiries/CreateOptions/Buildings', (c) =>
    c.json({ list: buildings.map(({ id, name }) => ({ id, name })) }),
  );
  // Without a buildingId in the query nothing matches, and the list is empty.
  api.get('/Inquiries/CreateOptions/Units', (c) =>
    c.json({
      list: units
        .filter(({ buildingId }) => buildingId === Number(c.req.query('buildingId')))
        .map((unit) => ({
          id: unit.id,
          name: unit.name,
          vacantStatus: leaseOf(unit) ? 'Occupied' : 'Vacant',
        })),
    }),
  );
  // The pattern takes digits only, so this address is for numeric ids.
  api.get('/Inquiries/CreateOptions/:id{[0-9]+}/RecentConversations', (c) => {
    const contact = byId(leadContacts, c.req.param('id')) ?? refuse(404, 'This lead contact does not exist.');
    return c.json({
      list: contact.inquiries.map((inquiry) => {
        // Reusing the row keeps names and language as in the list. Its message is the first one of
        // the conversation, which is why the date of creation goes with it.
        const row = toRow(inquiry, whoAsks(c));
        return {
          inquiryId: row.id,
          buildingId: row.buildingId,
          buildingName: row.buildingName,
          buildingAddressLocation: byId(buildings, row.buildingId)?.address,
          unitId: row.unitId,
          unitName: row.unitName,
          tags: row.tags,
          internalNotes: row.internalNotes,
          inquiryStatus: row.inquiryStatus,
          inquirySubStatus: row.inquirySubStatus,
          messageContent: row.message,
          messageDate: row.dateCreated,
        };
      }),
    });
  });
}
