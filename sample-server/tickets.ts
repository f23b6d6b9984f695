import { ticketVocabulary } from '#/pages/Panel/Ticket/ticketVocabulary';
import { buildingOf, buildings, daysAgo, employees, pick, tenants, unitById } from './company';
import { drawnDocument, drawnPicture } from './features/files';
import type { Claims } from './session';
import { refuse } from './session';
import type { TicketSeed } from './ticketSeeds';
import { ticketSeeds } from './ticketSeeds';

type Status = TicketSeed['status'];

interface Attachment {
  id: number;
  url: string;
  fileName: string;
  messageRenderType: 'Image' | 'Document';
  isAttachmentDeletedOrHidden?: boolean;
}

export interface Message {
  id: number;
  text: string;
  messageRenderType: 'Text' | 'Image' | 'Document' | 'Change';
  messageEventType: string | null;
  visibleForTenants: boolean;
  dateSubmitted: string;
  creatorId: number | null;
  creatorType: 'Manager' | 'Tenant' | 'Internal';
  attachments: Attachment[];
  fileName?: string;
  isImageDeletedOrHidden?: boolean;
  additionalDataJson?: string;
  referenceMessageId?: number;
  /** When each user read it. */
  readBy: Record<number, string>;
}

export interface Ticket {
  id: number;
  categoryId: number;
  priority: string;
  status: Status;
  subStatus: string;
  isPast: boolean;
  /** Tenants can't reopen it. */
  isLocked: boolean;
  recipientType: 'TenantRecipients' | 'EmployeeRecipients';
  messageType: 'General' | 'Announcement';
  /** HTML. */
  description: string;
  createdOn: string;
  creatorId: number;
  buildingId: number | null;
  unitId: number | null;
  floor: string | null;
  commonArea: string | null;
  /** Local times without a zone. */
  dueDate: string | null;
  scheduledDate: string | null;
  issueTags: string[];
  recipientIds: number[];
  assigneeIds: number[];
  messages: Message[];
  files: (Attachment & { uploaderId: number; isVisibleToTenants: boolean; addedDate: string })[];
  updateMe: Record<number, Record<string, boolean>>;
  entry: { from: string; to: string } | null;
  workOrder: { jobNumber: string; workOrderUrl: string } | null;
}

export interface Rating {
  ratingId: number;
  rateFromUserId: number;
  rateScore: number;
  rateToEntityId: number;
  rateToEntityType: 'Issue';
  rateComments: string;
  updatedTime: string;
}

let lastId = 70_000;
export const nextId = () => ++lastId;

export const tickets: Ticket[] = [];
export const ratings: Rating[] = [];
export const categories = ticketVocabulary.CATEGORIES.map(({ id, name }) => ({ id, name }));
export const commonAreas = ['Lobby', 'Garage', 'Laundry room', 'Roof terrace'].map((name, index) => ({
  id: index + 1,
  name,
}));
export const subStatuses: Record<Status, string[]> = {
  Open: [
    'NotStarted',
    'WorkInProgress',
    'ReadByResponsiblePeople',
    'Investigating',
    'WorkingOnSolution',
    'WaitingForRepairs',
    'ThirdPartyContacted',
    'NeedAdditionalInfo',
    'Delayed',
    'Pending',
  ],
  Resolved: [
    'RepairsCompleted',
    'Complete',
    'ProblemSolvedItself',
    'NoSolutionPossible',
    'UnfortunatelyWeCannotHelp',
  ],
  Canceled: ['NoLongerAnIssue', 'CreatedByMistake'],
};

/** Somebody of the company or the house, as tickets tell of them. */
export function person(userId: number) {
  const employee = employees.find((one) => one.userId === userId);
  if (employee)
    return {
      id: userId,
      name: employee.name,
      userType: 'Manager' as const,
      jobTitle: employee.jobTitle,
      contactInfo: { mobileNumber: employee.phone, workPhoneNumber: '+15145552000' },
    };
  const tenant = tenants.find((one) => one.userId === userId)!;
  const unit = unitById(tenant.unitId)!;
  return {
    id: userId,
    name: tenant.name,
    userType: 'Tenant' as const,
    tenantUnitAddresses: [`${buildingOf(unit).address}, ${unit.name}`],
    contactInfo: { mobileNumber: tenant.phone },
    floorName: unit.floor,
    unitName: unit.name,
    buildingId: unit.buildingId,
  };
}

const isTenant = ({ UserTypeValue }: Claims) => UserTypeValue === 2;
export const peopleOf = ({ recipientIds, assigneeIds, creatorId }: Ticket) => [
  ...new Set([creatorId, ...recipientIds, ...assigneeIds]),
];

/** Tenants see only the tickets that they take part in. */
export const ticketsOf = (user: Claims) =>
  tickets.filter((ticket) => !isTenant(user) || peopleOf(ticket).includes(user.UserId));

export const findTicket = (user: Claims, id: unknown) =>
  ticketsOf(user).find((ticket) => ticket.id === Number(id)) ?? refuse(404, 'This ticket does not exist.');

export const ratingOf = (ticket: Ticket, userId?: number) =>
  ratings.find(
    ({ rateToEntityId, rateFromUserId }) =>
      rateToEntityId === ticket.id && (userId === undefined || rateFromUserId === userId),
  );

/** Adds a message; the system's own have no writer. */
export function say(ticket: Ticket, creatorId: number | null, text: string, more: Partial<Message> = {}) {
  const dateSubmitted = more.dateSubmitted ?? new Date().toISOString();
  const message: Message = {
    id: nextId(),
    text,
    messageRenderType: 'Text',
    messageEventType: null,
    visibleForTenants: ticket.recipientType === 'TenantRecipients',
    dateSubmitted,
    creatorId,
    creatorType: creatorId ? person(creatorId).userType : 'Internal',
    attachments: [],
    readBy: creatorId ? { [creatorId]: dateSubmitted } : {},
    ...more,
  };
  ticket.messages.push(message);
  return message;
}

/** Writes a change into the conversation, as "old becomes new". */
export function tellChange(
  ticket: Ticket,
  userId: number,
  messageEventType: string,
  change: object,
  more: Partial<Message> = {},
) {
  const additionalDataJson = JSON.stringify({ ChangedProperties: [change] });
  say(ticket, userId, '', { messageEventType, messageRenderType: 'Change', additionalDataJson, ...more });
}

/** "3/14/2024 2:05:00 PM" in UTC, as change events hold dates. */
export function eventDate(local: string | null) {
  if (!local) return null;
  const date = new Date(local);
  const minutes = [date.getUTCMinutes(), date.getUTCSeconds()].map((part) => String(part).padStart(2, '0'));
  const day = `${date.getUTCMonth() + 1}/${date.getUTCDate()}/${date.getUTCFullYear()}`;
  return `${day} ${date.getUTCHours() % 12 || 12}:${minutes.join(':')} ${date.getUTCHours() < 12 ? 'AM' : 'PM'}`;
}

const localDay = (days: number, time: string) => `${daysAgo(-days).slice(0, 10)}T${time}:00`;

export function attach(ticket: Ticket, uploaderId: number, file: Omit<Attachment, 'id'>, isVisible = true) {
  const attachment = { ...file, id: nextId() };
  const addedDate = new Date().toISOString();
  ticket.files.push({ ...attachment, uploaderId, isVisibleToTenants: isVisible, addedDate });
  return attachment;
}

export function createTicket(
  values: Partial<Ticket> & Pick<Ticket, 'categoryId' | 'description' | 'creatorId'>,
) {
  const ticket: Ticket = {
    id: 401 + tickets.length,
    priority: 'Normal',
    status: 'Open',
    subStatus: 'NotStarted',
    isPast: false,
    isLocked: false,
    recipientType: 'TenantRecipients',
    messageType: 'General',
    createdOn: new Date().toISOString(),
    buildingId: null,
    unitId: null,
    floor: null,
    commonArea: null,
    dueDate: null,
    scheduledDate: null,
    issueTags: [],
    recipientIds: [],
    assigneeIds: [],
    messages: [],
    files: [],
    updateMe: {},
    entry: null,
    workOrder: null,
    ...values,
  };
  tickets.push(ticket);
  say(ticket, ticket.creatorId, ticket.description, {
    messageEventType: 'IssueCreated',
    dateSubmitted: ticket.createdOn,
  });
  return ticket;
}

const MANAGER = employees[0]!.userId;

function plant(seed: TicketSeed, index: number) {
  const tenant = seed.tenant === undefined ? null : tenants[seed.tenant]!;
  const unit = tenant && unitById(tenant.unitId)!;
  const colleague = pick(employees, index + 1).userId;
  const ticket = createTicket({
    categoryId: seed.category,
    priority: seed.priority,
    status: seed.status,
    subStatus: seed.subStatus,
    isPast: !!seed.isPast,
    recipientType: tenant ? 'TenantRecipients' : 'EmployeeRecipients',
    messageType: seed.isAnnouncement ? 'Announcement' : 'General',
    description: seed.text,
    createdOn: daysAgo(seed.created, index % 7),
    creatorId: tenant && !seed.isAnnouncement ? tenant.userId : MANAGER,
    buildingId: unit?.buildingId ?? pick(buildings, index).id,
    unitId: unit?.id ?? null,
    floor: unit?.floor ?? null,
    commonArea: unit ? null : 'Lobby',
    dueDate: seed.due === undefined ? null : localDay(seed.due, '16:30'),
    scheduledDate: seed.scheduled === undefined ? null : localDay(seed.scheduled, '09:00'),
    issueTags: seed.tags ?? [],
    recipientIds: tenant ? [tenant.userId] : [...new Set([colleague, MANAGER])],
    assigneeIds: [...new Set([MANAGER, colleague])],
  });
  seed.talk?.forEach(([writer, text], place) => {
    const hours = (seed.created * 24 * (place + 1)) / (seed.talk!.length + 1);
    say(ticket, writer === 'tenant' ? tenant!.userId : writer === 'team' ? colleague : MANAGER, text, {
      dateSubmitted: daysAgo(seed.created, -hours),
      visibleForTenants: !!tenant && writer !== 'team',
    });
  });
  if (seed.rating && tenant) {
    const [rateScore, rateComments] = seed.rating;
    ratings.push({
      ratingId: 801 + ratings.length,
      rateFromUserId: tenant.userId,
      rateScore,
      rateToEntityId: ticket.id,
      rateToEntityType: 'Issue',
      rateComments,
      updatedTime: daysAgo(Math.max(0, seed.created - 5)),
    });
  }
}

ticketSeeds.forEach(plant);

/** The first ticket has a long conversation with every kind of message. */
function fillFirst() {
  const ticket = tickets[0]!;
  const tenant = ticket.creatorId;
  const [manager, victor, , tom] = employees.map(({ userId }) => userId) as [number, number, number, number];
  let hour = 140;
  const at = () => {
    hour -= 4;
    return { dateSubmitted: daysAgo(0, hour) };
  };
  const picture = (caption: string) => ({
    url: drawnPicture(caption),
    fileName: `${caption}.jpg`,
    messageRenderType: 'Image' as const,
  });
  const quote = { url: drawnDocument('Soumission.txt'), fileName: 'Soumission.txt' };
  const inTeam = { visibleForTenants: false };
  const system = { creatorType: 'Internal' as const };
  const dates = (notify: number, due: number) =>
    JSON.stringify({ NotifyDate: daysAgo(0, notify), DueDate: daysAgo(0, due) });

  say(ticket, null, '', {
    ...at(),
    ...system,
    ...inTeam,
    messageEventType: 'ResponseDueReminder',
    additionalDataJson: dates(136, 134),
  });
  const photos = [
    attach(ticket, tenant, picture('Sous l’évier')),
    attach(ticket, tenant, picture('Le plancher')),
  ];
  const first = say(ticket, tenant, 'Voici deux photos.', { ...at(), attachments: photos });
  say(ticket, null, '', {
    ...at(),
    ...system,
    ...inTeam,
    messageEventType: 'ResponseOverdue',
    additionalDataJson: dates(128, 134),
  });
  say(ticket, manager, 'Merci Élise. <b>Fermez la valve</b> sous l’évier, Tom passe cet après-midi.', {
    ...at(),
    referenceMessageId: first.id,
  });
  const change = (type: string, OldValue: unknown, NewValue: unknown, names = {}, more = {}) =>
    tellChange(ticket, manager, type, { OldValue, NewValue, ...names }, { ...at(), ...more });
  change('PriorityChanged', 'Normal', 'Urgent', {}, inTeam);
  change('CategoryChanged', 'Water', 'Plumbing', {
    OldValueNameEn: 'Water',
    NewValueNameEn: 'Plumbing',
    OldValueNameFr: 'Dégât d’eau',
    NewValueNameFr: 'Plomberie',
  });
  change('StatusChanged', 'NotStarted', 'WorkInProgress');
  change('DueDateChanged', null, eventDate(localDay(0, '16:30')));
  change('DueDateChanged', eventDate(localDay(0, '16:30')), eventDate(ticket.dueDate));
  change('ScheduledDateChange', null, eventDate(ticket.scheduledDate));
  say(ticket, tom, 'Le siphon est fendu, il me faut une pièce.', { ...at(), ...inTeam });
  say(ticket, victor, quote.url, {
    ...at(),
    ...inTeam,
    messageRenderType: 'Document',
    fileName: quote.fileName,
    attachments: [attach(ticket, victor, { ...quote, messageRenderType: 'Document' }, false)],
  });
  const part = attach(ticket, tom, picture('La pièce'));
  say(ticket, tom, part.url, { ...at(), messageRenderType: 'Image', attachments: [part] });
  say(ticket, tenant, picture('Photo retirée').url, {
    ...at(),
    messageRenderType: 'Image',
    isImageDeletedOrHidden: true,
  });
  for (const [writer, text] of [
    [tenant, 'Est-ce que je peux utiliser le lave-vaisselle en attendant?'],
    [manager, 'Mieux vaut attendre jusqu’à demain.'],
    [tenant, 'D’accord. Je suis à la maison toute la journée.'],
    [manager, `Parfait. ${'Voici comment se passe la réparation, étape par étape. '.repeat(12)}`],
    [tenant, 'Merci pour les détails!'],
  ] as const)
    say(ticket, writer, text, at());
  say(ticket, null, '', {
    ...at(),
    ...system,
    messageEventType: 'LateRentReminder',
    additionalDataJson: JSON.stringify({
      HasEnglishTenant: true,
      HasFrenchTenant: true,
      EnglishMessage: '<p>Your balance is <b>$ 120.00</b>.</p>',
      FrenchMessage: '<p>Votre solde est de <b>120,00 $</b>.</p>',
    }),
  });
  say(ticket, manager, 'The SMS to +1 514 555 1000 could not be delivered.', {
    ...at(),
    ...inTeam,
    messageEventType: 'SystemError',
  });
  say(ticket, null, '', {
    ...at(),
    ...system,
    ...inTeam,
    messageEventType: 'ResolveDueReminder',
    additionalDataJson: dates(30, 4),
  });
  say(ticket, null, '', {
    ...at(),
    ...system,
    ...inTeam,
    messageEventType: 'ResolveOverdue',
    additionalDataJson: dates(4, 6),
  });
  say(ticket, tom, 'La pièce est arrivée, je l’installe demain à 9 h.', at());
  ticket.entry = { from: localDay(1, '09:00'), to: localDay(1, '12:00') };
}

fillFirst();
