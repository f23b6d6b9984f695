import type { Context, Hono } from 'hono';
import { buildings, dayAgo, daysAgo, employees, pick, tenants, unitById, units } from '../company';
import type { Column } from '../lists';
import { addList } from '../lists';
import type { Claims } from '../session';
import { refuse, whoAsks } from '../session';
import { scheduledSeeds } from '../ticketSeeds';
import type { Message, Rating, Ticket } from '../tickets';
import {
  attach,
  categories,
  commonAreas,
  createTicket,
  eventDate,
  findTicket,
  nextId,
  peopleOf,
  person,
  ratingOf,
  ratings,
  say,
  subStatuses,
  tellChange,
  tickets,
  ticketsOf,
} from '../tickets';
import { drawnPicture, uploadedFile } from './files';

const scores = ['DidNotRespond', 'VeryDissatisfied', 'Dissatisfied', 'Neutral', 'Satisfied', 'VerySatisfied'];

const isTenant = (user: Claims) => user.UserTypeValue === 2;
const categoryName = (id: number) => categories.find((one) => one.id === id)?.name ?? 'Other';
const first100 = (html: string) => html.replace(/<[^>]*>/g, ' ').slice(0, 100);
const daysSince = (date: string) => Math.floor((Date.now() - Date.parse(date)) / 86_400_000);
const buildingName = (id: number | null) => buildings.find((one) => one.id === id)?.name ?? null;
const average = (list: Rating[]) =>
  list.length ? list.reduce((sum, { rateScore }) => sum + rateScore, 0) / list.length : 0;

/** How often each score was given, and its share. */
const scoreCounts = (list: Rating[]) =>
  Object.fromEntries(
    scores.flatMap((name, score) => {
      const count = list.filter(({ rateScore }) => rateScore === score).length;
      return [
        [`totalNumberOf${name}`, count],
        [`percentageOf${name}`, list.length ? count / list.length : 0],
      ];
    }),
  );

/** What managers still have to do about a ticket. */
function activityOf(ticket: Ticket) {
  const talk = ticket.messages.filter(({ messageEventType }) => !messageEventType);
  if (!talk.some(({ creatorType }) => creatorType === 'Manager')) return 'NewIssue';
  return talk.at(-1)!.creatorType === 'Tenant' ? 'AwaitingReply' : 'Updated';
}

const lastOf = (ticket: Ticket) => ticket.messages.at(-1)!.dateSubmitted;

function locationOf(ticket: Ticket) {
  const unit = ticket.unitId ? unitById(ticket.unitId) : undefined;
  const locationType = unit ? 'Apartment' : ticket.commonArea ? 'CommonArea' : 'None';
  return {
    locationType,
    locationBuilding: buildingName(ticket.buildingId),
    locationBuildingId: ticket.buildingId,
    locationUnit: unit?.name ?? null,
    locationUnitId: unit?.id ?? null,
    locationFloor: ticket.floor,
    locationCommonArea: unit ? null : ticket.commonArea,
    buildingOwnerName: buildings.find(({ id }) => id === ticket.buildingId)?.ownerName ?? null,
  };
}

const common = (ticket: Ticket) => ({
  id: ticket.id,
  generatedId: `T-${ticket.id}`,
  activity: activityOf(ticket),
  status: ticket.status,
  subStatus: ticket.subStatus,
  category: categoryName(ticket.categoryId),
  categoryId: ticket.categoryId,
  priority: ticket.priority,
  createdOn: ticket.createdOn,
  createdBy: person(ticket.creatorId).name,
  creatorType: person(ticket.creatorId).userType,
  daysAgo: daysSince(ticket.createdOn),
  dueDate: ticket.dueDate,
  type: ticket.recipientType,
  recipientType: ticket.recipientType,
  messageType: ticket.messageType,
  descriptionFirst100: first100(ticket.description),
  ...locationOf(ticket),
});

function toRow(ticket: Ticket, user: Claims) {
  const rating = ratingOf(ticket, isTenant(user) ? user.UserId : undefined);
  const isUnread = !ticket.messages.at(-1)!.readBy[user.UserId];
  return {
    ...common(ticket),
    expenseAmount: ticket.id % 3 ? 0 : 180,
    totalWorkedTimeInHours: ticket.id % 4,
    totalWorkedTimeInMinutes: (ticket.id % 4) * 60,
    locationBuildingImagePreviewUrl: drawnPicture(buildingName(ticket.buildingId) ?? 'Building'),
    rateScore: rating?.rateScore ?? 0,
    rateScoreDisplay: scores[rating?.rateScore ?? 0],
    rateComments: rating?.rateComments ?? null,
    isShowRating: ticket.status === 'Resolved',
    lastUpdated: lastOf(ticket),
    // For filters and orders only.
    tenant: ticket.recipientIds.map(person).flatMap((one) => (one.userType === 'Tenant' ? one.name : [])),
    assignee: ticket.assigneeIds.map((id) => person(id).name),
    dateSubmitted: ticket.createdOn,
    LastUpdated: lastOf(ticket),
    isUnreadAndAwaitingReplyAndUpdated: isUnread ? 0 : 1,
  };
}

const columns: Record<string, Column> = {
  locationBuilding: { typeName: 'string', filterable: true, isDefaultFilter: true },
  locationUnit: { typeName: 'string', filterable: true, isDefaultFilter: true },
  assignee: { typeName: 'string[]', filterable: true },
  tenant: { typeName: 'string[]', filterable: true, isDefaultFilter: true },
  activity: { typeName: 'enum', filterable: true },
  status: { typeName: 'enum', filterable: true },
  subStatus: { typeName: 'enum', filterable: true },
  category: { typeName: 'string', filterable: true },
  priority: { typeName: 'enum', filterable: true },
  buildingOwnerName: { typeName: 'string', filterable: true },
  createdOn: { typeName: 'dateTime', filterable: true },
  createdBy: { typeName: 'string', filterable: true },
  generatedId: { typeName: 'string', filterable: true, isDefaultFilter: true },
  descriptionFirst100: { typeName: 'string' },
};

const listPermissions = {
  canCreateTenantRecipientIssues: true,
  canCreateEmployeeRecipientsIssues: true,
  canViewScheduledDate: true,
  canTenantEditIssueRatings: true,
};

// The ticket with its conversation

const eventTexts: Record<string, [english: string, french: string]> = {
  StatusChanged: ['Status changed', 'Statut modifié'],
  PriorityChanged: ['Priority updated', 'Priorité modifiée'],
  CategoryChanged: ['Category changed', 'Catégorie modifiée'],
  DueDateChanged: ['Due date was changed', 'Date d’échéance modifiée'],
  ScheduledDateChange: ['Scheduled date was changed', 'Date prévue modifiée'],
};

function toMessage(message: Message, ticket: Ticket, isFrench: boolean): Record<string, any> {
  const { readBy, ...fields } = message;
  const writer = message.creatorId ? person(message.creatorId) : null;
  const quoted = ticket.messages.find(({ id }) => id === message.referenceMessageId);
  return {
    ...fields,
    text: eventTexts[message.messageEventType ?? '']?.[isFrench ? 1 : 0] ?? message.text,
    creatorName: writer?.name ?? 'System',
    creatorContactInfo: writer?.contactInfo ?? null,
    employeeCreatorJobTitle: writer?.jobTitle ?? null,
    tenantCreatorUnitAddresses: writer?.tenantUnitAddresses ?? null,
    isSystemGenerated: !writer,
    isImageDeletedOrHidden: !!message.isImageDeletedOrHidden,
    referenceMessage: quoted ? toMessage(quoted, ticket, isFrench) : null,
    recipients: peopleOf(ticket)
      .filter((id) => id !== message.creatorId)
      .map(person)
      .filter(({ userType }) => message.visibleForTenants || userType === 'Manager')
      .map(({ id, name, userType }) => ({
        userId: id,
        userName: name,
        userType,
        isRead: !!readBy[id],
        readDate: readBy[id] ?? null,
      })),
  };
}

const canSee = (user: Claims, message: Message) =>
  !isTenant(user) || (message.visibleForTenants && message.messageEventType !== 'IssueCreated');

function permissionsFor(user: Claims, ticket: Ticket) {
  const forManager = !isTenant(user);
  const isRunning = !ticket.isPast;
  const managerOnly = [
    'canViewRecipients',
    'canAddRecipients',
    'canRemoveRecipients',
    'canViewAssignees',
    'canAddAssignees',
    'canRemoveAssignees',
    'showRecipients',
    'showAssignees',
    'canViewIssueReadStatus',
    'canForceResolve',
    'canReportWorkInProgress',
    'canPrintIssueMemo',
    'canPrintIssue',
    'canChangeIssueCategory',
    'canViewIssuePriority',
    'canChangeIssuePriority',
    'canUseMessageTemplate',
    'canViewTenantPersonalInfo',
    'canManagerViewIssueRatings',
    'isEnableIssueScheduledDate',
    'isEnableSuitespot',
    'hasTicketSlaFeature',
    'canViewTags',
  ];
  return {
    ...Object.fromEntries(managerOnly.map((name) => [name, forManager])),
    canViewLocation: true,
    canViewEmployeePersonalinfo: true,
    canResolve: isRunning,
    canClose: isRunning,
    canChangeStatus: isRunning,
    canReopen: isRunning && (forManager || !ticket.isLocked),
    canRespond: isRunning,
    canLeaveMessages: isRunning,
    canLeaveMessagesVisibleToTenants: isRunning,
    canEditImages: isRunning,
    canTenantEditIssueRatings: !forManager,
    canTenantViewIssueRatings: !forManager,
  };
}

function toDetails(ticket: Ticket, user: Claims, isFrench: boolean) {
  const seen = ticket.messages.filter((message) => canSee(user, message));
  for (const { readBy } of seen) readBy[user.UserId] ??= new Date().toISOString();

  const building = buildings.find(({ id }) => id === ticket.buildingId);
  const unit = ticket.unitId ? unitById(ticket.unitId) : undefined;
  const withReads = (id: number) => {
    const lastReadDate = seen.at(-1)?.readBy[id] ?? null;
    return { ...person(id), isReadByUser: !!lastReadDate, lastReadDate };
  };
  const files = ticket.files.filter(
    (file) => !isTenant(user) || file.isVisibleToTenants || file.uploaderId === user.UserId,
  );
  const own = ratingOf(ticket, user.UserId);
  const all = ratings.filter(({ rateToEntityId }) => rateToEntityId === ticket.id);
  const answer = ticket.messages.find(
    ({ creatorType, messageEventType }) => creatorType === 'Manager' && messageEventType !== 'IssueCreated',
  );
  const respondBy = new Date(Date.parse(ticket.createdOn) + 86_400_000).toISOString();
  const creator = person(ticket.creatorId);
  const isOver = ticket.status !== 'Open';

  return {
    ...common(ticket),
    name: `T-${ticket.id}`,
    description: ticket.description,
    activityTimestamp: lastOf(ticket),
    isPast: ticket.isPast,
    scheduledDate: ticket.scheduledDate,
    isGeneratedBySystem: false,
    statusOptions: Object.keys(subStatuses),
    substatusOptions: Object.entries(subStatuses).map(([key, value]) => ({ key, value })),
    categoryOptions: categories,
    creator: {
      userId: creator.id,
      name: creator.name,
      typeName: creator.userType,
      mobileNumber: creator.contactInfo.mobileNumber,
      jobTitle: creator.jobTitle ?? null,
    },
    recipients: ticket.recipientIds.map(withReads),
    assignees: ticket.assigneeIds.map(withReads),
    issueUsers: peopleOf(ticket).map(withReads),
    locationAddress: building && `${building.address}${unit ? `, ${unit.name}` : ''}, ${building.city}`,
    latitude: building?.latitude ?? null,
    longitude: building?.longitude ?? null,
    buildingImageUrl: building ? drawnPicture(building.name) : null,
    isGrantUnitEntryAccess: !!ticket.entry,
    unitEntryFrom: ticket.entry?.from ?? null,
    unitEntryTo: ticket.entry?.to ?? null,
    issueTags: ticket.issueTags,
    availableTags: [...new Set(tickets.flatMap(({ issueTags }) => issueTags))],
    images: files
      .filter(({ messageRenderType }) => messageRenderType === 'Image')
      .map((file) => ({
        id: file.id,
        url: file.url,
        previewUrl: file.url,
        fileName: file.fileName,
        isVisibleToTenants: file.isVisibleToTenants,
        uploadedByUserType: person(file.uploaderId).userType,
        canDelete: !isTenant(user) || file.uploaderId === user.UserId,
      })),
    documents: files
      .filter(({ messageRenderType }) => messageRenderType === 'Document')
      .map((file) => ({
        id: file.id,
        url: file.url,
        fileName: file.fileName,
        fileExtension: file.fileName.split('.').at(-1),
        visibleToTenants: file.isVisibleToTenants,
        addedDate: file.addedDate,
        uploadedUserName: person(file.uploaderId).name,
        uploadedByUserType: person(file.uploaderId).userType,
        documentType: 'IssueDocument',
        documentComment: '',
        canDelete: !isTenant(user) || file.uploaderId === user.UserId,
      })),
    messagesActivities: seen.map((message) => toMessage(message, ticket, isFrench)),
    ...{
      updateMeByEmail: true,
      updateMeBySms: false,
      updateMeByVoice: false,
      ...ticket.updateMe[user.UserId],
    },

    isShowRating: ticket.status === 'Resolved',
    rateScore: own?.rateScore ?? null,
    rateComments: own?.rateComments ?? null,
    isShowRatingPanel: ticket.status === 'Resolved' && ticket.recipientType === 'TenantRecipients',
    ratingUserName: all[0] ? person(all[0].rateFromUserId).name : null,
    averageTenantRatingScore: average(all),
    averageTenantRatingPercentage: average(all) / 5,

    dateResponded: answer?.dateSubmitted ?? null,
    respondBy,
    respondBySettingValueInHours: 24,
    isRespondBySlaViolated: (answer?.dateSubmitted ?? new Date().toISOString()) > respondBy,
    dateResolvedOrClosed: isOver ? lastOf(ticket) : null,
    isDueDateSlaViolated:
      isOver && !!ticket.dueDate && Date.parse(lastOf(ticket)) > Date.parse(ticket.dueDate),
    isIssueCategoryDisabledInSlaSettings: false,

    ownerExpenseAmount: 0,
    propertyManagementExpenseAmount: ticket.id % 3 ? 0 : 180,
    totalWorkedTimeInMinutes: (ticket.id % 4) * 60,
    leaseAgreementId: unit ? 3001 + units.indexOf(unit) : null,
    suitespotWorkOrder: ticket.workOrder,
    defaultPrintOptions: {
      printAllInformation: false,
      printInternalMessages: false,
      printExportedBy: true,
      printPriorityLevel: false,
      printTenantReadStatus: false,
      printManagementReadStatus: false,
      printPictureDetails: false,
      hideConversation: false,
      hideIncludedRecipients: false,
      hidePhoneNumbers: false,
      includeExpenseSummary: false,
      includeAppendedExpenses: false,
      includeTimeEntrySummary: false,
      includeRawTimeEntries: false,
      onlyShowTenantsInBuilding: false,
      tenantIds: [],
    },
  };
}

/** What the outside work-order service distinguishes. */
const workOrderCategories = {
  Bathroom: ['Faucet', 'Miscellaneous'],
  Electrical: ['TV/Phone Jack', 'Miscellaneous'],
  Kitchen: ['Miscellaneous'],
  Miscellaneous: ['Air Temperature', 'Clothes Washer', 'Hardware', 'Noise', 'Pest', 'Miscellaneous'],
  'Walls/Ceiling': ['Miscellaneous'],
};

// Changing a ticket

interface DateTimeObject {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
}

const pad = (part: number) => String(part).padStart(2, '0');
const localTime = (date: DateTimeObject | null | undefined) =>
  date ? `${date.year}-${pad(date.month)}-${pad(date.day)}T${pad(date.hour)}:${pad(date.minute)}:00` : null;

/** Takes over all fields of the body and writes into the conversation what has changed. */
function updateGeneral(ticket: Ticket, user: Claims, body: any) {
  const isKnown = subStatuses[body.status as Ticket['status']]?.includes(body.subStatus);
  if (!isKnown) refuse(400, 'A ticket can’t have this status.', 'InvalidStatus');
  if (!categories.some(({ id }) => id === body.categoryId)) refuse(400, 'There is no such category.');
  if (!['Normal', 'Serious', 'Urgent'].includes(body.priority)) refuse(400, 'There is no such priority.');

  const tell = (type: string, OldValue: unknown, NewValue: unknown, isVisible = true) => {
    if (OldValue === NewValue) return;
    const visibleForTenants = isVisible && ticket.recipientType === 'TenantRecipients';
    tellChange(ticket, user.UserId, type, { OldValue, NewValue }, { visibleForTenants });
  };
  const minutes = body.dueDateTimeInMinutes ?? 0;
  const time = `${pad(Math.floor(minutes / 60))}:${pad(minutes % 60)}`;
  const dueDate = body.dueDate === undefined ? ticket.dueDate : body.dueDate && `${body.dueDate}T${time}:00`;
  const scheduledDate = localTime(body.scheduledDate);

  tell('StatusChanged', ticket.subStatus, body.subStatus, !body.muteTenantNotifications);
  tell('PriorityChanged', ticket.priority, body.priority, false);
  tell('CategoryChanged', categoryName(ticket.categoryId), categoryName(body.categoryId));
  tell('DueDateChanged', eventDate(ticket.dueDate), eventDate(dueDate));
  tell('ScheduledDateChange', eventDate(ticket.scheduledDate), eventDate(scheduledDate));

  ticket.status = body.status;
  ticket.subStatus = body.subStatus;
  ticket.isLocked = body.forceResolve ?? ticket.isLocked;
  ticket.priority = body.priority;
  ticket.categoryId = body.categoryId;
  ticket.dueDate = dueDate;
  ticket.scheduledDate = scheduledDate;
  ticket.messageType = body.messageType ?? ticket.messageType;
  ticket.issueTags = body.issueTags ?? [];
}

/** Uploaded files become part of the ticket. */
const attachUploads = (ticket: Ticket, userId: number, files: any[] = [], isVisible = true) =>
  files.map((file) => {
    const { url, fileName, contentType } = uploadedFile(file.id);
    const messageRenderType = contentType.startsWith('image/') ? 'Image' : 'Document';
    return attach(ticket, userId, { url, fileName, messageRenderType }, isVisible);
  });

function create(user: Claims, body: any) {
  if (!body.description?.trim()) refuse(400, 'Please write a message.');
  if (!categories.some(({ id }) => id === Number(body.categoryId))) refuse(400, 'Please choose a category.');
  const unit = unitById(Number(body.locationApartmentId));
  const fromTenant = isTenant(user);
  if (body.isScheduledIssue) {
    schedule({
      category: Number(body.categoryId),
      buildingId: Number(body.locationBuildingId) || null,
      unitId: unit?.id ?? null,
      frequency: body.isRecurringIssue ? body.frequency : 'OneTime',
      nextDate: localTime(body.startDateDto) ?? daysAgo(0),
      endDate: localTime(body.endDateDto) ?? '',
      made: 0,
      text: body.description,
      creator: person(user.UserId).name,
      recipientType: body.recipientType,
      messageType: body.messageType,
    });
    return [{}];
  }
  const ticket = createTicket({
    categoryId: Number(body.categoryId),
    description: body.description,
    creatorId: user.UserId,
    priority: body.priority ?? 'Normal',
    recipientType: body.recipientType,
    messageType: body.messageType ?? 'General',
    buildingId: unit?.buildingId ?? (Number(body.locationBuildingId) || null),
    unitId: unit?.id ?? null,
    floor: unit?.floor ?? (body.locationFloorId ? String(body.locationFloorId % 10) : null),
    commonArea: commonAreas.find(({ id }) => id === Number(body.locationId))?.name ?? null,
    dueDate: localTime(body.dueDate),
    scheduledDate: localTime(body.scheduledDate),
    recipientIds: fromTenant ? [user.UserId] : (body.recipientIds ?? []),
    assigneeIds: fromTenant ? [employees[0]!.userId, employees[3]!.userId] : (body.assigneeIds ?? []),
  });
  const { updateMeByEmail, updateMeBySms, updateMeByVoice } = body;
  ticket.updateMe[user.UserId] = { updateMeByEmail, updateMeBySms, updateMeByVoice };
  const files = [...(body.images ?? []), ...(body.tempDocuments ?? [])];
  ticket.messages[0]!.attachments = attachUploads(ticket, user.UserId, files);
  const needsEntry = fromTenant && !!unit;
  return [
    {
      issueId: ticket.id,
      needUnitEntryRequest: needsEntry,
      confirmMessage: needsEntry ? '<p>May we enter your unit while you are away?</p>' : null,
    },
  ];
}

// Scheduled tickets

const scheduled: Record<string, any>[] = [];

function schedule(values: {
  category: number;
  buildingId: number | null;
  unitId?: number | null;
  frequency: string;
  nextDate: string;
  endDate: string;
  made: number;
  text: string;
  creator: string;
  recipientType: string;
  messageType: string;
}) {
  const unit = values.unitId ? unitById(values.unitId) : undefined;
  const id = 61 + scheduled.length;
  scheduled.push({
    id,
    scheduledIssueGeneratedId: `S-${id}`,
    scheduledIssueStatus: 'Active',
    canEditScheduledIssue: true,
    category: categoryName(values.category),
    categoryId: values.category,
    createdOn: daysAgo(values.made * 7),
    creator: values.creator,
    descriptionFirst100: first100(values.text),
    startDate: daysAgo(values.made * 7),
    nextDate: values.nextDate,
    endDate: values.endDate,
    frequency: values.frequency,
    ticketGenerated: values.made,
    locationType: unit ? 'Apartment' : values.buildingId ? 'CommonArea' : 'None',
    locationBuilding: buildingName(values.buildingId),
    locationBuildingId: values.buildingId,
    locationCommonArea: unit ? null : 'Lobby',
    locationCommonAreaId: unit ? null : 1,
    locationUnit: unit?.name ?? null,
    locationUnitId: unit?.id ?? null,
    recipientType: values.recipientType,
    messageType: values.messageType,
  });
}

for (const [index, { building, next, ...seed }] of scheduledSeeds.entries())
  schedule({
    ...seed,
    buildingId: buildings[building]!.id,
    nextDate: `${dayAgo(-next)}T08:00:00`,
    endDate: index % 2 ? '' : `${dayAgo(-next - 365)}T08:00:00`,
    creator: pick(employees, index).name,
    recipientType: 'EmployeeRecipients',
    messageType: 'General',
  });

// People to choose from

const staff = () => ({ name: 'Employees', users: employees.map(({ userId }) => person(userId)) });

const tenantsOf = (buildingId: unknown, unitId?: unknown, floor?: unknown) =>
  buildings
    .filter(({ id }) => !buildingId || id === Number(buildingId))
    .map(({ id, name }) => ({
      name,
      users: tenants
        .map(({ userId, unitId: own }) => ({ ...person(userId), unitId: own }))
        .filter((one) => 'buildingId' in one && one.buildingId === id)
        .filter((one) => !unitId || one.unitId === Number(unitId))
        .filter((one) => !floor || ('floorName' in one && one.floorName === String(Number(floor) % 10))),
    }));

/** Marks who takes part already. */
const withParts = (groups: { name: string; users: any[] }[], { recipientIds, assigneeIds }: Ticket) =>
  groups.map(({ name, users }) => ({
    name,
    users: users.map((one) => ({
      ...one,
      isRecipient: recipientIds.includes(one.id),
      isAssignee: assigneeIds.includes(one.id),
    })),
  }));

const templates = [
  {
    folderId: 1,
    folderName: 'Maintenance',
    isPersonal: false,
    texts: [
      ['We are on our way', '<p>Hello,</p><p>our technician is on the way to you.</p>'],
      ['Nous arrivons', '<p>Bonjour,</p><p>notre technicien est en route.</p>'],
    ],
  },
  {
    folderId: 2,
    folderName: 'My templates',
    isPersonal: true,
    texts: [['Thank you', '<p>Thank you for your report. We will <b>get back to you</b> today.</p>']],
  },
];

export function addTickets(api: Hono) {
  const ticketIn = (c: Context) => findTicket(whoAsks(c), c.req.param('id'));
  const needManager = (c: Context) => isTenant(whoAsks(c)) && refuse(403, 'Access denied');

  api.post('/Issues', async (c) => c.json(create(whoAsks(c), await c.req.json())));

  // Lists

  const list = (user: Claims, isWanted: (ticket: Ticket) => boolean) =>
    ticketsOf(user)
      .filter(isWanted)
      .toReversed()
      .map((ticket) => toRow(ticket, user));
  const shared = { columns, permissions: listPermissions };
  addList(api, 'Issues/Current', { ...shared, rows: (user) => list(user, ({ isPast }) => !isPast) });
  addList(api, 'Issues/Past', { ...shared, rows: (user) => list(user, ({ isPast }) => isPast) });
  addList(api, 'Issues', { ...shared, rows: (user) => list(user, () => true) });
  addList(api, 'Issues', { ...shared, rows: (user) => list(user, () => true), listPath: 'Issues' });
  addList(api, 'Issues/Scheduled', {
    rows: () => scheduled,
    columns: {
      scheduledIssueGeneratedId: { typeName: 'string', filterable: true, isDefaultFilter: true },
      category: { typeName: 'string', filterable: true, isDefaultFilter: true },
      locationBuilding: { typeName: 'string', filterable: true, isDefaultFilter: true },
      frequency: { typeName: 'enum', filterable: true },
      nextDate: { typeName: 'dateTime', filterable: true },
      descriptionFirst100: { typeName: 'string' },
      scheduledIssueStatus: { typeName: 'enum', filterable: true },
    },
  });

  const dashboard = (user: Claims) => {
    const own = ratings.filter((one) =>
      tickets.find(({ id }) => id === one.rateToEntityId)!.assigneeIds.includes(user.UserId),
    );
    return {
      averageRatingScoreOfEmployee: average(own),
      averageRatingScoreValueOfEmployee: scores[Math.round(average(own))],
      averageRatingScoreOfCompany: average(ratings),
      averageRatingScoreValueOfCompany: scores[Math.round(average(ratings))],
      ...scoreCounts(own),
    };
  };
  api.get('/Issues/Current/Overview', (c) => {
    const user = whoAsks(c);
    const rows = list(user, ({ isPast, status }) => !isPast && status === 'Open');
    const count = (isWanted: (row: (typeof rows)[number]) => boolean) => rows.filter(isWanted).length;
    return c.json({
      data: {
        urgent: count(({ priority }) => priority === 'Urgent'),
        serious: count(({ priority }) => priority === 'Serious'),
        normal: count(({ priority }) => priority === 'Normal'),
        totalOpen: rows.length,
        unRead: count((row) => !row.isUnreadAndAwaitingReplyAndUpdated),
        updated: count(({ activity }) => activity === 'Updated'),
        ratingDashboard: dashboard(user),
      },
      permissions: { canViewIssueRating: true, isRatingEnable: true },
    });
  });

  // Ratings

  api.get('/Issues/Ratings/action/GetDashboard', (c) => c.json({ data: dashboard(whoAsks(c)) }));
  addList(api, 'Issues/Ratings', {
    rows: (user) =>
      ratings.toReversed().map((rating) => {
        const ticket = tickets.find(({ id }) => id === rating.rateToEntityId)!;
        const tenant = tenants.find(({ userId }) => userId === rating.rateFromUserId)!;
        return {
          ...toRow(ticket, user),
          id: rating.ratingId,
          issueId: ticket.id,
          rateDate: rating.updatedTime,
          rateOccupantName: tenant.name,
          rateOccupantId: tenant.id,
          rateScore: rating.rateScore,
          rateScoreDisplay: scores[rating.rateScore],
          rateComments: rating.rateComments,
          respondBy: null,
        };
      }),
    columns: {
      rateScoreDisplay: { typeName: 'enum', filterable: true, isDefaultFilter: true },
      rateDate: { typeName: 'dateTime', filterable: true },
      rateOccupantName: { typeName: 'string', filterable: true, isDefaultFilter: true },
      rateComments: { typeName: 'string' },
      generatedId: { typeName: 'string', filterable: true },
      category: { typeName: 'string', filterable: true },
      locationBuilding: { typeName: 'string', filterable: true, isDefaultFilter: true },
      locationUnit: { typeName: 'string', filterable: true },
    },
  });
  api.get('/Ratings/Manager/:id/AllRatings', (c) => {
    const ticket = ticketIn(c);
    const all = ratings.filter(({ rateToEntityId }) => rateToEntityId === ticket.id);
    return c.json({
      data: {
        ratings: all.map((one) => ({ ...one, rateFromUserName: person(one.rateFromUserId).name })),
        summary: {
          tenantRatingScore: average(all),
          tenantRatingValue: scores[Math.round(average(all))],
        },
        ...scoreCounts(all),
      },
    });
  });
  api.get('/Ratings/Tenant/:id', (c) => c.json({ data: ratingOf(ticketIn(c), whoAsks(c).UserId) ?? null }));

  const checkScore = (score: unknown) =>
    [1, 2, 3, 4, 5].includes(score as number) ? (score as number) : refuse(400, 'This is no rating.');
  api.post('/Ratings/Rating', async (c) => {
    const { rateScore, rateToEntityId } = await c.req.json();
    const { UserId } = whoAsks(c);
    const ticket = findTicket(whoAsks(c), rateToEntityId);
    const known = ratingOf(ticket, UserId);
    const changes = { rateScore: checkScore(rateScore), updatedTime: new Date().toISOString() };
    const rating = Object.assign(
      known ?? {
        ratingId: 801 + ratings.length,
        rateFromUserId: UserId,
        rateToEntityId: ticket.id,
        rateToEntityType: 'Issue' as const,
        rateComments: '',
      },
      changes,
    );
    if (!known) ratings.push(rating);
    return c.json({ data: rating });
  });
  api.put('/Ratings/Tenant/:ratingId', async (c) => {
    const own = ratings.find(
      ({ ratingId, rateFromUserId }) =>
        ratingId === Number(c.req.param('ratingId')) && rateFromUserId === whoAsks(c).UserId,
    );
    const { rateScore, rateComments } = await c.req.json();
    const changes = { rateScore: checkScore(rateScore), rateComments: rateComments ?? '' };
    return c.json({
      data: Object.assign(own ?? refuse(404, 'This rating does not exist.'), changes, {
        updatedTime: new Date().toISOString(),
      }),
    });
  });

  // What the ticket form offers

  api.get('/Issues/CreateOptions/General', (c) =>
    c.json({
      data: {
        categoryOptions: categories.map((one) => ({ ...one, isImageUploadRequired: one.id === 8 })),
        commonAreaOptions: commonAreas,
        isAssigneeRequired: false,
        isCategoryRequired: true,
        isLocaionRequired: true,
        isRecipientsRequired: true,
        isEmergencyAvailable: true,
        locationTypeOtpions: ['None', 'CommonArea', 'Apartment'],
        notifyAssigneesEmail: true,
        notifyAssigneesSms: false,
        notifyAssigneesVoice: false,
        notifyRecipientsEmail: true,
        notifyRecipientsSms: false,
        notifyRecipientsVoice: false,
        showLocation: true,
        updateMeByEmail: true,
        updateMeBySms: false,
        updateMeByVoice: false,
        tenantDocumentUploadNoteEn: 'A photo helps us to bring the right tools.',
        tenantDocumentUploadNoteFr: 'Une photo nous aide à apporter les bons outils.',
      },
    }),
  );
  const ownUnits = (user: Claims) => {
    const tenant = tenants.find(({ userId }) => userId === user.UserId);
    return tenant ? units.filter(({ id }) => id === tenant.unitId) : units;
  };
  api.get('/Issues/CreateOptions/Buildings', (c) => {
    const ids = ownUnits(whoAsks(c)).map(({ buildingId }) => buildingId);
    return c.json({
      list: buildings.filter(({ id }) => ids.includes(id)).map(({ id, name }) => ({ id, name })),
    });
  });
  api.get('/Issues/CreateOptions/Buildings/:id/Units', (c) =>
    c.json({
      list: ownUnits(whoAsks(c))
        .filter(({ buildingId }) => buildingId === Number(c.req.param('id')))
        .map(({ id, name }) => ({ id, name })),
    }),
  );
  api.get('/Issues/CreateOptions/Buildings/:id/Floors', (c) => {
    const { id, floors } =
      buildings.find((one) => one.id === Number(c.req.param('id'))) ?? refuse(404, 'No building.');
    // The last digit of a floor's id is its number.
    return c.json({
      list: Array.from({ length: floors }, (_, index) => ({
        id: id * 10 + index + 1,
        name: String(index + 1),
      })),
    });
  });
  api.get('/Issues/CreateOptions/Recipients', (c) => {
    const { recipientType, buildingId, unitId, floorId } = c.req.query();
    return c.json({
      list: recipientType === 'EmployeeRecipients' ? [staff()] : tenantsOf(buildingId, unitId, floorId),
    });
  });
  api.get('/Issues/CreateOptions/Assignees', (c) => c.json({ list: [staff()] }));
  api.get('/MessageTemplates', (c) =>
    c.json({
      list: templates.map(({ texts, ...folder }) => ({
        ...folder,
        messageTemplates: texts.map(([title, text], index) => ({
          templateId: folder.folderId * 10 + index,
          title,
          response: text,
          response200: first100(text!),
          originalResponse: text,
        })),
      })),
    }),
  );

  // One ticket

  api.get('/Issues/:id/WithAttachments', (c) => {
    const [user, ticket] = [whoAsks(c), ticketIn(c)];
    const isFrench = c.req.header('Accept-Language') === 'fr';
    return c.json({ data: toDetails(ticket, user, isFrench), permissions: permissionsFor(user, ticket) });
  });
  api.put('/Issues/:id/General', async (c) => {
    updateGeneral(ticketIn(c), whoAsks(c), await c.req.json());
    return c.json({});
  });
  api.put('/Issues/:id/UpdateMeNotificationOptions', async (c) => {
    const { updateMeByEmail, updateMeBySms, updateMeByVoice } = await c.req.json();
    ticketIn(c).updateMe[whoAsks(c).UserId] = { updateMeByEmail, updateMeBySms, updateMeByVoice };
    return c.json({});
  });

  const known = (ids: unknown) => {
    const all = [...employees, ...tenants].map(({ userId }) => userId);
    return Array.isArray(ids) && ids.every((id) => all.includes(id))
      ? ids
      : refuse(400, 'Nobody has this id.');
  };
  api.put('/Issues/:id/Recipients', async (c) => {
    needManager(c);
    ticketIn(c).recipientIds = known((await c.req.json()).recipientIds);
    return c.json({});
  });
  api.put('/Issues/:id/Assignees', async (c) => {
    needManager(c);
    ticketIn(c).assigneeIds = known((await c.req.json()).assigneeIds);
    return c.json({});
  });
  api.get('/Issues/:id/PossibleRecipients', (c) => {
    const ticket = ticketIn(c);
    const isTeam = c.req.query('recipientType') === 'EmployeeRecipients';
    return c.json({ list: withParts(isTeam ? [staff()] : tenantsOf(ticket.buildingId), ticket) });
  });
  api.get('/Issues/:id/PossibleAssignees', (c) => c.json({ list: withParts([staff()], ticketIn(c)) }));

  api.post('/Issues/:id/Messages', async (c) => {
    const [user, ticket, body] = [whoAsks(c), ticketIn(c), await c.req.json()];
    if (ticket.isPast) refuse(403, 'This ticket is closed.');
    const files = [...(body.images ?? []), ...(body.tempDocuments ?? [])];
    if (!body.messageText?.trim() && !files.length) refuse(400, 'Please write a message.');
    // Whatever a tenant writes, the tenants of the ticket can read.
    const visibleForTenants = isTenant(user) || !!body.visibleForTenants;
    const attachments = attachUploads(ticket, user.UserId, files, visibleForTenants);
    const message = say(ticket, user.UserId, body.messageText ?? '', { visibleForTenants, attachments });
    return c.json({ data: { id: message.id } });
  });
  const messageIn = (ticket: Ticket, id: unknown) =>
    ticket.messages.find((one) => one.id === Number(id)) ?? refuse(404, 'This message does not exist.');
  api.put('/Issues/:id/Messages/:messageId/HideMessageForTenant', (c) => {
    needManager(c);
    messageIn(ticketIn(c), c.req.param('messageId')).visibleForTenants = false;
    return c.json({});
  });
  api.post('/Issues/:id/action/DirectReply', async (c) => {
    needManager(c);
    const { referenceMessageId, messageText } = await c.req.json();
    const ticket = ticketIn(c);
    const { id } = messageIn(ticket, referenceMessageId);
    say(ticket, whoAsks(c).UserId, messageText, { referenceMessageId: id });
    return c.json({});
  });

  const removeFile = (c: Context, fileId: unknown) => {
    const [ticket, user] = [ticketIn(c), whoAsks(c)];
    const file =
      ticket.files.find(({ id }) => id === Number(fileId)) ?? refuse(404, 'This file does not exist.');
    if (isTenant(user) && file.uploaderId !== user.UserId) refuse(403, 'Access denied');
    ticket.files = ticket.files.filter((one) => one !== file);
    for (const attachment of ticket.messages.flatMap(({ attachments }) => attachments))
      if (attachment.id === file.id) attachment.isAttachmentDeletedOrHidden = true;
    return c.json({});
  };
  api.delete('/Issues/:id/Images/:fileId', (c) => removeFile(c, c.req.param('fileId')));
  api.delete('/Issues/:id/Documents/:fileId', (c) => removeFile(c, c.req.param('fileId')));

  api.put('/Issues/:id/UnitEntry', (c) => {
    const isAllowed = c.req.query('isAllow') === 'true';
    ticketIn(c).entry = isAllowed ? { from: `${dayAgo(-1)}T09:00:00`, to: `${dayAgo(-1)}T17:00:00` } : null;
    return c.json({});
  });

  for (const action of ['Export', 'PrintMemo'])
    api.post(`/Issues/:id/action/${action}`, async (c) => {
      needManager(c);
      const ticket = ticketIn(c);
      const text = `${action}: T-${ticket.id}\n\n${ticket.description}\n\n${JSON.stringify(await c.req.json(), null, 2)}\n`;
      return c.json({
        fileContent: Buffer.from(text).toString('base64'),
        fileName: `T-${ticket.id}.txt`,
        contentType: 'text/plain',
      });
    });

  // The outside work-order service

  api.get('/Issues/CreateOptions/SuitespotWorkOrder/:id', (c) =>
    c.json({
      data: {
        categoryName: categoryName(ticketIn(c).categoryId),
        suitespotBuildings: buildings.map(({ id, name }) => ({
          externalId: name,
          propertyId: id,
          suitespotUnits: units
            .filter(({ buildingId }) => buildingId === id)
            .map((unit) => ({ externalId: unit.name, propertyId: unit.id })),
        })),
        suitespotWorkOrderCategories: Object.entries(workOrderCategories).map(([name, parts], index) => ({
          id: index + 1,
          categoryReadableName: name,
          suitespotWorkOrderSubCategories: parts.map((part, place) => ({
            id: (index + 1) * 10 + place,
            subCategoryReadableName: part,
          })),
        })),
      },
    }),
  );
  api.post('/Issues/action/CreateSuitespotWorkOrder/:id', (c) => {
    needManager(c);
    const jobNumber = `WO-${nextId()}`;
    const workOrder = { jobNumber, workOrderUrl: `https://work-orders.sample.test/${jobNumber}` };
    ticketIn(c).workOrder = workOrder;
    return c.json({ data: workOrder });
  });
}
