import { buildings, byId, employees, nextId, pick, tenants, units, words } from './company';
import { dayAgo, daysAgo } from './dates';
import { drawnDocument, drawnPicture } from './features/files';
import type { Row } from './lists';
import type { RecordFile } from './records';
import { addFile } from './records';
import { ticketSeeds } from './ticketSeeds';

/** The states of a ticket with the reasons that belong to each. */
export const subStatuses: Record<string, string[]> = {
  Open: words(
    'NotStarted WorkInProgress ReadByResponsiblePeople Investigating WorkingOnSolution WaitingForRepairs ThirdPartyContacted NeedAdditionalInfo Delayed Pending',
  ),
  Resolved: words(
    'RepairsCompleted Complete ProblemSolvedItself NoSolutionPossible UnfortunatelyWeCannotHelp',
  ),
  Canceled: words('NoLongerAnIssue CreatedByMistake'),
};

export type Message = Row & { id: number; creatorId: number | null; files: RecordFile[] };
export type Ticket = Row & { id: number; recipientIds: number[]; assigneeIds: number[]; messages: Message[] };

/** All that every ticket has, named as the app reads it. Times without a zone are local. */
export const blankTicket = (creatorId: number): Ticket => ({
  id: 401 + tickets.length,
  creatorId,
  priority: 'Normal',
  status: 'Open',
  subStatus: 'NotStarted',
  recipientType: 'TenantRecipients',
  messageType: 'General',
  description: '',
  createdOn: new Date().toISOString(),
  dueDate: null,
  scheduledDate: null,
  issueTags: [],
  recipientIds: [],
  assigneeIds: [],
  messages: [],
  /** What its bills come to. */
  expenseAmount: 0,
  /** Which news each user gets. */
  updateMe: {},
});

export const tickets: Ticket[] = [];
export const ratings: Row[] = [];

export const ratingOf = (ticket: Ticket, userId: number) =>
  ratings.find((one) => one.rateToEntityId === ticket.id && one.rateFromUserId === userId);

/** Somebody rates a ticket, or changes the rating given before. */
export function rate(ticket: Ticket, rateFromUserId: number, changes: Row) {
  let rating = ratingOf(ticket, rateFromUserId);
  if (!rating) {
    rating = { ratingId: nextId(), rateFromUserId, rateToEntityId: ticket.id, rateComments: '' };
    ratings.push(rating);
  }
  return Object.assign(rating, { updatedTime: new Date().toISOString(), ...changes });
}

/** Adds a message to the conversation; the system's own have no writer. */
export function say(ticket: Ticket, creatorId: number | null, text: string, more: Row = {}) {
  const dateSubmitted = more.dateSubmitted ?? new Date().toISOString();
  const message: Message = {
    id: nextId(),
    /** HTML; the address of the file where that is the whole message. */
    text,
    messageRenderType: 'Text',
    messageEventType: null,
    visibleForTenants: ticket.recipientType === 'TenantRecipients',
    dateSubmitted,
    creatorId,
    files: [],
    /** When each user read it. */
    readBy: creatorId ? { [creatorId]: dateSubmitted } : {},
    ...more,
  };
  ticket.messages.push(message);
  return message;
}

/** The rest of a message that tells what has changed. */
export const changed = (messageEventType: string, OldValue: unknown, NewValue: unknown, names = {}) => ({
  messageEventType,
  messageRenderType: 'Change',
  additionalDataJson: JSON.stringify({ ChangedProperties: [{ OldValue, NewValue, ...names }] }),
});

/** "3/14/2024 2:05:00 PM" in UTC, as changes tell dates. */
export const eventDate = (date: string | null) =>
  date && new Date(date).toLocaleString('en-US', { timeZone: 'UTC' }).replace(',', '').replace(/\s/g, ' ');

export function createTicket(creatorId: number, values: Row) {
  const ticket = { ...blankTicket(creatorId), ...values };
  tickets.push(ticket);
  const { description, createdOn: dateSubmitted } = ticket;
  say(ticket, creatorId, description, { messageEventType: 'IssueCreated', dateSubmitted });
  return ticket;
}

const [claire, victor, , tom] = employees.map(({ userId }) => userId) as [number, number, number, number];

for (const [index, [facts, description, ...talk]] of ticketSeeds.entries()) {
  const { tenant: place, category, created, due, isAnnouncement, ...fields } = facts;
  const tenant = place === undefined ? null : tenants[place]!;
  const unit = byId(units, tenant?.unitId);
  const colleague = pick(employees, index + 1).userId;
  const writers: Row = { tenant: tenant?.userId, manager: claire, team: colleague };
  const assigneeIds = [...new Set([claire, colleague])];
  const ticket = createTicket(isAnnouncement ? claire : (tenant?.userId ?? claire), {
    ...fields,
    description,
    categoryId: category,
    status: Object.keys(subStatuses).find((status) => subStatuses[status]!.includes(facts.subStatus)),
    isPast: created > 80,
    recipientType: tenant ? 'TenantRecipients' : 'EmployeeRecipients',
    messageType: isAnnouncement ? 'Announcement' : 'General',
    createdOn: daysAgo(created, index % 7),
    locationBuildingId: unit?.buildingId ?? pick(buildings, index).id,
    locationUnitId: unit?.id,
    locationFloor: unit?.floor,
    locationCommonArea: unit ? null : 'Lobby',
    dueDate: due === undefined ? null : `${dayAgo(-due)}T16:30:00`,
    recipientIds: tenant ? [tenant.userId] : assigneeIds,
    assigneeIds,
  });
  for (const [line, words] of talk.entries()) {
    const [, writer = '', text = ''] = /^(\w+): (.*)$/.exec(words)!;
    const dateSubmitted = daysAgo(created * (1 - (line + 1) / (talk.length + 1)));
    const visibleForTenants = !!tenant && writer !== 'team';
    if (writer in writers) say(ticket, writers[writer], text, { dateSubmitted, visibleForTenants });
    else rate(ticket, writers.tenant, { rateScore: Number(writer), rateComments: text });
  }
}

/** The first ticket has a long conversation with every kind of message. */
function fillFirst(ticket: Ticket) {
  const elise = ticket.creatorId;
  ticket.scheduledDate = `${dayAgo(-1)}T09:00:00`;
  ticket.unitEntryFrom = ticket.scheduledDate;
  ticket.unitEntryTo = `${dayAgo(-1)}T12:00:00`;

  const inTeam = { visibleForTenants: false };
  const attach = (uploaderId: number, fileName: string, list: RecordFile['list'] = 'Images') => {
    const isPicture = list === 'Images';
    const url = isPicture ? drawnPicture(fileName) : drawnDocument(fileName);
    const owner = { documentType: 'IssueDocument', entityId: ticket.id };
    return addFile({ ...owner, list, fileName, url, uploaderId, visibleToTenants: isPicture });
  };
  const asFile = (file: RecordFile, messageRenderType: string) => ({
    text: file.url,
    fileName: file.fileName,
    messageRenderType,
    files: [file],
  });
  const event = (messageEventType: string, data: object, more = {}) => ({
    messageEventType,
    additionalDataJson: JSON.stringify(data),
    ...more,
  });
  const reminder = (type: string, notified: number, due: number) =>
    event(type, { NotifyDate: daysAgo(0, notified), DueDate: daysAgo(0, due) }, inTeam);
  const names = { OldValueNameFr: 'Dégât d’eau', NewValueNameFr: 'Plomberie' };
  const today = eventDate(`${dayAgo(0)}T16:30:00`);
  const rent = {
    HasEnglishTenant: true,
    HasFrenchTenant: true,
    EnglishMessage: '<p>Your balance is <b>$ 120.00</b>.</p>',
    FrenchMessage: '<p>Votre solde est de <b>120,00 $</b>.</p>',
  };

  const lines: [creatorId: number | null, text: string, more?: Row][] = [
    [null, '', reminder('ResponseDueReminder', 136, 134)],
    [elise, 'Voici deux photos.', { files: [attach(elise, 'Sous l’évier'), attach(elise, 'Le plancher')] }],
    [null, '', reminder('ResponseOverdue', 128, 134)],
    [claire, 'Merci Élise. <b>Fermez la valve</b> sous l’évier, Tom passe cet après-midi.'],
    [claire, '', { ...changed('PriorityChanged', 'Normal', 'Urgent'), ...inTeam }],
    [claire, '', changed('CategoryChanged', 'Water', 'Plumbing', names)],
    [claire, '', changed('StatusChanged', 'NotStarted', 'WorkInProgress')],
    [claire, '', changed('DueDateChanged', null, today)],
    [claire, '', changed('DueDateChanged', today, eventDate(ticket.dueDate))],
    [claire, '', changed('ScheduledDateChange', null, eventDate(ticket.scheduledDate))],
    [tom, 'Le siphon est fendu, il me faut une pièce.', inTeam],
    [victor, '', { ...asFile(attach(victor, 'Soumission.txt', 'Documents'), 'Document'), ...inTeam }],
    [tom, '', asFile(attach(tom, 'La pièce'), 'Image')],
    [elise, drawnPicture('Photo'), { messageRenderType: 'Image', isImageDeletedOrHidden: true }],
    [elise, 'Est-ce que je peux utiliser le lave-vaisselle en attendant?'],
    [claire, 'Mieux vaut attendre jusqu’à demain.'],
    [elise, 'D’accord. Je suis à la maison toute la journée.'],
    [claire, `Parfait. ${'Voici comment se passe la réparation, étape par étape. '.repeat(12)}`],
    [elise, 'Merci pour les détails!'],
    [null, '', event('LateRentReminder', rent)],
    [claire, 'The SMS to +1 514 555 1000 could not be delivered.', event('SystemError', {}, inTeam)],
    [null, '', reminder('ResolveDueReminder', 30, 4)],
    [null, '', reminder('ResolveOverdue', 4, 6)],
    [tom, 'La pièce est arrivée, je l’installe demain à 9 h.'],
  ];
  for (const [index, [creatorId, text, more]] of lines.entries())
    say(ticket, creatorId, text, { dateSubmitted: daysAgo(0, 136 - index * 4), ...more });
  ticket.messages[4]!.referenceMessageId = ticket.messages[2]!.id;
}
fillFirst(tickets[0]!);
