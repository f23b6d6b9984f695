/*
 * Serves the ticket part of a sample API: ticket lists, one ticket with its conversation,
 * scheduled tickets, ratings, and the options that forms offer. Requests pass through ticketsOf or
 * ticketIn where a caller's view of tickets matters, and toRow then turns a stored ticket into the
 * flat shape that lists, ratings and details build on. Changes are kept in two tables keyed by
 * method and path, which addTickets turns into routes, with a manager check for the second table.
 * State lives in memory: the imported tickets and ratings arrays are shared with other modules,
 * while scheduled tickets sit in an array of their own and so do not show up in the normal lists.
 * Functions here edit the ticket objects in place, so a change is visible to the next request at
 * once.
 */
import type { Context, Hono } from 'hono';
import { ticketVocabulary } from '#/pages/Panel/Ticket/ticketVocabulary';
import {
  buildingOf,
  buildings,
  byId,
  each,
  employees,
  leaseOf,
  nextId,
  ownerOf,
  pick,
  projects,
  tenants,
  units,
  userById,
  words,
} from '../company';
import { clock, dayAgo, daysAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import { addList, chip, choice, day, names, only, pickOne, text } from '../lists';
import { addRecord, recordFiles, saveUploads } from '../records';
import type { Claims } from '../session';
import { isTenant, needManager, refuse, whoAsks } from '../session';
import { scheduledSeeds } from '../ticketSeeds';
import type { Message, Ticket } from '../tickets';
import {
  blankTicket,
  changed,
  createTicket,
  eventDate,
  rate,
  ratingOf,
  ratings,
  say,
  subStatuses,
  tickets,
} from '../tickets';
import { drawnPicture, textFile } from './files';

const categories = ticketVocabulary.CATEGORIES.map(({ id, name }) => ({ id, name }));
/**
 * An id without a category gives 'Other', so callers that must reject unknown ids check byId
 * themselves first, as create and updateGeneral do.
 */
export const categoryName = (id: number) => byId(categories, id)?.name ?? 'Other';
const commonAreas = ['Lobby', 'Garage', 'Laundry room', 'Roof terrace'].map((name, id) => ({
  id: id + 1,
  name,
}));
/**
 * Tags go before the cut, so the 100 characters are counted on text and no tag is chopped in half.
 * Each tag becomes a space to keep neighbouring words apart: '<p>Hello,</p><p>our' turns into '
 * Hello,  our'.
 */
const first100 = (html: string) => html.replace(/<[^>]*>/g, ' ').slice(0, 100);

/** Somebody of the company or the house, as tickets tell of them. */
function person(userId: number): Row {
  // The id must belong to a known user: the result of the lookup is destructured unchecked, so an
  // unknown id throws here. That is why the recipient and assignee changes test their ids before
  // storing them.
  const { name, userType, jobTitle, phone, unitId }: Row = userById(userId)!;
  // People without a unit, such as team members, get no home, and spreading the missing value
  // below adds no fields.
  const unit = byId(units, unitId);
  const home = unit && {
    unitId,
    unitName: unit.name,
    floorName: unit.floor,
    buildingId: unit.buildingId,
    tenantUnitAddresses: [`${buildingOf(unit).address}, ${unit.name}`],
  };
  return { id: userId, name, userType, jobTitle, contactInfo: { mobileNumber: phone }, ...home };
}

/**
 * The set drops repeats, which are normal: a tenant who opens a ticket is both its creator and its
 * recipient. The creator stays first.
 */
const peopleOf = ({ recipientIds, assigneeIds, creatorId }: Ticket) => [
  ...new Set([creatorId, ...recipientIds, ...assigneeIds]),
];

/** Tenants see only the tickets that they take part in. */
const ticketsOf = (user: Claims) =>
  tickets.filter((ticket) => !isTenant(user) || peopleOf(ticket).includes(user.UserId));

/**
 * Looks among the tickets the caller may see, so a ticket hidden from a tenant gives the same 404
 * as one that does not exist. Handlers that pass no id need an :id in their route.
 */
const ticketIn = (c: Context, id: unknown = c.req.param('id')) =>
  byId(ticketsOf(whoAsks(c)), id) ?? refuse(404, 'This ticket does not exist.');

// Ratings

const scores = words('DidNotRespond VeryDissatisfied Dissatisfied Neutral Satisfied VerySatisfied');
/**
 * The divisor is at least 1, so an empty list averages 0 instead of NaN. Rounded, that 0 points at
 * 'DidNotRespond', the first name in scores.
 */
const average = (list: Row[]) =>
  list.reduce((sum, { rateScore }) => sum + rateScore, 0) / Math.max(list.length, 1);
const ratingsOf = ({ id }: Ticket) => ratings.filter(({ rateToEntityId }) => rateToEntityId === id);

/** How often each score was given, and its share. */
const scoreCounts = (list: Row[]) =>
  Object.fromEntries(
    scores.flatMap((name, score) => {
      // The position of a name in scores is the score itself, so the order of that list must not
      // change. Shares are fractions: one rating of 5 among four gives totalNumberOfVerySatisfied
      // 1 and percentageOfVerySatisfied 0.25.
      const count = list.filter(({ rateScore }) => rateScore === score).length;
      return [
        [`totalNumberOf${name}`, count],
        [`percentageOf${name}`, count / Math.max(list.length, 1)],
      ];
    }),
  );

/**
 * Sets the caller's figures beside those of the whole company. An average is rounded to the
 * nearest score before it is named: 3.5 becomes 4, which reads 'Satisfied'.
 */
function ratingDashboard({ UserId }: Claims) {
  // A rating counts for everyone assigned to its ticket now, so changing the assignees moves past
  // ratings too. Each rating must refer to an existing ticket, or this line throws.
  const own = ratings.filter((one) => byId(tickets, one.rateToEntityId)!.assigneeIds.includes(UserId));
  return {
    averageRatingScoreOfEmployee: average(own),
    averageRatingScoreValueOfEmployee: scores[Math.round(average(own))],
    averageRatingScoreOfCompany: average(ratings),
    averageRatingScoreValueOfCompany: scores[Math.round(average(ratings))],
    ...scoreCounts(own),
  };
}

function addRatings(api: Hono) {
  addList(api, 'Issues/Ratings', {
    // The ticket's row is spread first so that the rating's own values replace its id, score and
    // comments. The ticket's number survives as issueId.
    rows: (user) =>
      ratings.toReversed().map((rating) => ({
        ...toRow(byId(tickets, rating.rateToEntityId)!, user),
        id: rating.ratingId,
        issueId: rating.rateToEntityId,
        rateDate: rating.updatedTime,
        rateOccupantName: userById(rating.rateFromUserId)!.name,
        rateOccupantId: userById(rating.rateFromUserId)!.id,
        rateScore: rating.rateScore,
        rateScoreDisplay: scores[rating.rateScore],
        rateComments: rating.rateComments,
      })),
    columns: {
      rateScoreDisplay: { ...pickOne, isDefaultFilter: true },
      ...each('rateOccupantName locationBuilding', chip),
      ...each('locationUnit category generatedId', choice),
      rateDate: day,
      rateComments: text,
    },
  });
  api.get('/Issues/Ratings/action/GetDashboard', (c) => c.json({ data: ratingDashboard(whoAsks(c)) }));
  // JSON leaves out undefined values, so null keeps the data key in the answer when the caller has
  // not rated yet.
  api.get('/Ratings/Tenant/:id', (c) => c.json({ data: ratingOf(ticketIn(c), whoAsks(c).UserId) ?? null }));
  api.get('/Ratings/Manager/:id/AllRatings', (c) => {
    const all = ratingsOf(ticketIn(c));
    const summary = { tenantRatingScore: average(all), tenantRatingValue: scores[Math.round(average(all))] };
    const named = all.map((one) => ({ ...one, rateFromUserName: userById(one.rateFromUserId)!.name }));
    return c.json({ data: { ratings: named, summary, ...scoreCounts(all) } });
  });

  // Both ways of saving a rating end here. The test is strict, so 0, 6, 2.5 and the text '3' are
  // all refused; 0 is kept for 'DidNotRespond' and cannot be given by hand.
  const save = (c: Context, ticket: Ticket, changes: Row) => {
    if (![1, 2, 3, 4, 5].includes(changes.rateScore)) refuse(400, 'This is no rating.');
    return c.json({ data: rate(ticket, whoAsks(c).UserId, changes) });
  };
  api.post('/Ratings/Rating', async (c) => {
    const { rateScore, rateToEntityId } = await c.req.json();
    // A first rating carries just the score; comments come with the later PUT.
    return save(c, ticketIn(c, rateToEntityId), { rateScore });
  });
  api.put('/Ratings/Tenant/:id', async (c) => {
    const { rateScore, rateComments } = await c.req.json();
    // The id in this path is that of a rating, not of a ticket. Tickets the caller has not rated
    // give undefined, which matches no number.
    const isThis = (one?: Row) => one?.ratingId === Number(c.req.param('id'));
    // Searches the caller's own ratings, so the id of somebody else's rating ends in the 404
    // below.
    const ticket = tickets.find((one) => isThis(ratingOf(one, whoAsks(c).UserId)));
    return save(c, ticket ?? refuse(404, 'This rating does not exist.'), { rateScore, rateComments });
  });
}

// Lists

/** What managers still have to do about a ticket. */
function activityOf({ messages }: Ticket) {
  // Events such as a changed status are set aside, so that a manager who merely changes a field
  // does not count as having replied.
  const talk = messages.filter(({ messageEventType }) => !messageEventType);
  const writers = talk.map(({ creatorId }) => userById(creatorId)?.userType);
  // Without a word from a manager the ticket is new, however often the tenant has written. After
  // that the last writer decides: tenant, manager, tenant gives 'AwaitingReply', and one more
  // manager message gives 'Updated'.
  if (!writers.includes('Manager')) return 'NewIssue';
  return writers.at(-1) === 'Tenant' ? 'AwaitingReply' : 'Updated';
}

/** What lists and the ticket's own page both show. */
export function toRow(ticket: Ticket, user: Claims): Row {
  // The conversation, the notification choices and the raw id lists are taken out here so that
  // they do not travel with each row; all other stored fields pass through by the spread below.
  const { messages, updateMe, recipientIds, assigneeIds, ...fields } = ticket;
  const unit = byId(units, ticket.locationUnitId);
  const building = byId(buildings, ticket.locationBuildingId);
  // A tenant gets their own rating, a manager the first one found for the ticket. Without one the
  // row shows score 0.
  const rating = isTenant(user) ? ratingOf(ticket, user.UserId) : ratingsOf(ticket)[0];
  // The last message dates the ticket and decides whether the user is up to date. Internal
  // messages count here as well.
  const last = messages.at(-1);
  // Derived fields follow the spread so that they win over stored ones of the same name. Worked
  // time is made up from the id: ticket 61 leaves a remainder of 1 when divided by 4, hence 1 hour
  // and 60 minutes. The last flag is 1 once the user has read the newest message and 0 before, and
  // the overview route counts its zeros as unread.
  return {
    ...fields,
    generatedId: `T-${ticket.id}`,
    activity: activityOf(ticket),
    category: categoryName(ticket.categoryId),
    createdBy: person(ticket.creatorId).name,
    creatorType: person(ticket.creatorId).userType,
    daysAgo: Math.floor((Date.now() - Date.parse(ticket.createdOn)) / 86_400_000),
    type: ticket.recipientType,
    descriptionFirst100: first100(ticket.description),
    locationType: unit ? 'Apartment' : ticket.locationCommonArea ? 'CommonArea' : 'None',
    locationBuilding: building?.name,
    locationUnit: unit?.name,
    buildingOwnerName: building && ownerOf(building).name,
    locationBuildingImagePreviewUrl: building && drawnPicture(building.name),
    expenseAmount: ticket.expenseAmount,
    totalWorkedTimeInHours: ticket.id % 4,
    totalWorkedTimeInMinutes: (ticket.id % 4) * 60,
    isShowRating: ticket.status === 'Resolved',
    rateScore: rating?.rateScore ?? 0,
    rateComments: rating?.rateComments,
    lastUpdated: last?.dateSubmitted,
    // For filters and orders only.
    tenant: recipientIds.map(person).flatMap(({ userType, name }) => (userType === 'Tenant' ? name : [])),
    assignee: assigneeIds.map((id) => person(id).name),
    relatedProjects: projects
      .filter(({ buildingIds }) => buildingIds.includes(ticket.locationBuildingId!))
      .map(({ name }) => name),
    dateSubmitted: ticket.createdOn,
    LastUpdated: last?.dateSubmitted,
    isUnreadAndAwaitingReplyAndUpdated: last?.readBy[user.UserId] ? 1 : 0,
  };
}

/** The tickets on a tenant's home page. */
export const recentTickets = (user: Claims) =>
  ticketsOf(user)
    .map((ticket) => toRow(ticket, user))
    .toSorted((one, other) => (one.lastUpdated < other.lastUpdated ? 1 : -1))
    .slice(0, 5);

function addLists(api: Hono) {
  // These keys must match names that toRow produces, since they describe the filters of its rows.
  const columns = {
    ...each('locationBuilding locationUnit generatedId', chip),
    tenant: { ...names, isDefaultFilter: true },
    assignee: names,
    relatedProjects: names,
    ...each('status subStatus priority activity', pickOne),
    ...each('category createdBy buildingOwnerName', choice),
    createdOn: day,
    descriptionFirst100: text,
  };
  const permissions = each(
    'canCreateTenantRecipientIssues canCreateEmployeeRecipientsIssues canViewScheduledDate canTenantEditIssueRatings',
    true,
  );
  const addTicketList = (base: string, isWanted: (ticket: Ticket) => boolean) => {
    const rows = (user: Claims) =>
      ticketsOf(user)
        .filter(isWanted)
        .map((ticket) => toRow(ticket, user));
    // Rows come out in the order of the tickets array and are turned round here. Reversing in
    // place is harmless because filter and map have already made a new array.
    addList(api, base, { columns, permissions, rows: (user) => rows(user).reverse() });
  };
  addTicketList('Issues/Current', ({ isPast }) => !isPast);
  addTicketList('Issues/Past', ({ isPast }) => isPast);
  addTicketList('Issues', () => true);

  api.get('/Issues/Current/Overview', (c) => {
    const user = whoAsks(c);
    const open = tickets.filter(({ isPast, status }) => !isPast && status === 'Open');
    // Counts the open tickets whose row agrees with every given fact. It compares rows rather than
    // tickets because activity and the read flag exist only there.
    const count = (facts: Row) =>
      open.filter((one) => {
        const row = toRow(one, user);
        return Object.keys(facts).every((key) => row[key] === facts[key]);
      }).length;
    return c.json({
      data: {
        urgent: count({ priority: 'Urgent' }),
        serious: count({ priority: 'Serious' }),
        normal: count({ priority: 'Normal' }),
        totalOpen: open.length,
        unRead: count({ isUnreadAndAwaitingReplyAndUpdated: 0 }),
        updated: count({ activity: 'Updated' }),
        ratingDashboard: ratingDashboard(user),
      },
      permissions: { canViewIssueRating: true, isRatingEnable: true },
    });
  });
}

// Tickets that come later, once or again and again

const scheduled: Ticket[] = [];
/**
 * Ids run on from 61: the first entry gets 61, the next 62. They stay unique as long as entries
 * are only added. Given fields come last, so a seed can replace the starting count of 0.
 */
const schedule = (creatorId: number, fields: Row) =>
  scheduled.push({ ...blankTicket(creatorId), id: 61 + scheduled.length, ticketGenerated: 0, ...fields });

// The age of a seed follows from how many tickets it has generated, one week for each: a count of
// 3 puts its creation 21 days back.
for (const [categoryId, locationBuildingId, frequency, next, ticketGenerated, description] of scheduledSeeds)
  schedule(pick(employees, categoryId).userId, {
    categoryId,
    locationBuildingId,
    locationCommonArea: 'Lobby',
    description,
    createdOn: daysAgo(ticketGenerated * 7),
    frequency,
    nextDate: `${dayAgo(-next)}T08:00:00`,
    ticketGenerated,
  });

const addScheduled = (api: Hono) =>
  addList(api, 'Issues/Scheduled', {
    // The empty endDate stands before the spread so that an end date stored on the ticket replaces
    // it. The fields after the spread add what this list alone needs, such as a number with S- in
    // place of T-.
    rows: (user) =>
      scheduled.map((ticket) => ({
        endDate: '',
        ...toRow(ticket, user),
        scheduledIssueGeneratedId: `S-${ticket.id}`,
        scheduledIssueStatus: 'Active',
        canEditScheduledIssue: true,
        creator: person(ticket.creatorId).name,
        startDate: ticket.createdOn,
      })),
    columns: {
      ...each('scheduledIssueGeneratedId category locationBuilding', chip),
      ...each('frequency scheduledIssueStatus', pickOne),
      nextDate: day,
      descriptionFirst100: text,
    },
  });

// A ticket with its conversation

const eventTexts: Record<string, [english: string, french: string]> = {
  StatusChanged: ['Status changed', 'Statut modifié'],
  PriorityChanged: ['Priority updated', 'Priorité modifiée'],
  CategoryChanged: ['Category changed', 'Catégorie modifiée'],
  DueDateChanged: ['Due date was changed', 'Date d’échéance modifiée'],
  ScheduledDateChange: ['Scheduled date was changed', 'Date prévue modifiée'],
};

/**
 * Prepares one message for display, with its texts in the reader's language, its writer and who
 * has read it. It does not check whether the reader may see the message; toDetails filters the
 * conversation beforehand.
 */
function toMessage(message: Message, ticket: Ticket, isFrench: boolean): Row {
  const { readBy, files, ...fields } = message;
  // A message without a creator comes from the system: it gets the name 'System', the type
  // 'Internal' and no contact details.
  const writer = message.creatorId ? person(message.creatorId) : null;
  // A quoted message is converted by this same function, so a reply to a reply carries the whole
  // chain. The recursion ends at the first message that quotes nothing.
  const quoted = byId(ticket.messages, message.referenceMessageId);
  // Known events get their text from the table, and everything else keeps its own. An attachment
  // that is no longer among recordFiles stays listed but flagged, so the conversation still shows
  // that something was there. Recipients leave out the writer, and for an internal message they
  // are managers only.
  return {
    ...fields,
    text: eventTexts[message.messageEventType]?.[isFrench ? 1 : 0] ?? message.text,
    creatorName: writer?.name ?? 'System',
    creatorType: writer?.userType ?? 'Internal',
    creatorContactInfo: writer?.contactInfo,
    employeeCreatorJobTitle: writer?.jobTitle,
    tenantCreatorUnitAddresses: writer?.tenantUnitAddresses,
    isSystemGenerated: !writer,
    referenceMessage: quoted && toMessage(quoted, ticket, isFrench),
    attachments: files.map((file) => ({
      id: file.id,
      url: file.url,
      fileName: file.fileName,
      messageRenderType: file.list === 'Images' ? 'Image' : 'Document',
      isAttachmentDeletedOrHidden: !recordFiles.includes(file),
    })),
    recipients: peopleOf(ticket)
      .filter((id) => id !== message.creatorId)
      .map(person)
      .filter(({ userType }) => message.visibleForTenants || userType === 'Manager')
      .map(({ id, name, userType }) => {
        // No entry means unread, so readDate is then undefined and isRead false.
        const readDate = readBy[id];
        return { userId: id, userName: name, userType, isRead: !!readDate, readDate };
      }),
  };
}

/** What the details repeat of the row. */
const told = `id generatedId activity status subStatus category categoryId priority dueDate scheduledDate createdOn
  daysAgo createdBy creatorType type recipientType messageType description descriptionFirst100 isPast issueTags
  locationType locationBuilding locationBuildingId locationUnit locationUnitId locationFloor locationCommonArea
  buildingOwnerName unitEntryFrom unitEntryTo totalWorkedTimeInMinutes isShowRating suitespotWorkOrder`;

/**
 * Builds the page of one ticket. Calling it has a side effect: it marks the messages shown as read
 * by the caller, so it is not a plain lookup.
 */
function toDetails(ticket: Ticket, user: Claims, c: Context) {
  const now = new Date().toISOString();
  // Managers see the full conversation. Tenants miss internal messages and the entry that records
  // the creation.
  const seen = ticket.messages.filter(
    ({ visibleForTenants, messageEventType }) =>
      !isTenant(user) || (visibleForTenants && messageEventType !== 'IssueCreated'),
  );
  // Keeps the date of the first reading, since an existing entry is left alone. It has to run
  // before withReads is used, or the caller would appear as not having read what is being
  // delivered. Messages hidden from a tenant are not marked.
  for (const { readBy } of seen) readBy[user.UserId] ??= now;
  const withReads = (id: number) => {
    // Someone counts as up to date when they have read the last message that this caller can see,
    // so a tenant and a manager may get different answers for the same person. With no visible
    // message nobody has read anything.
    const lastReadDate = seen.at(-1)?.readBy[id];
    return { ...person(id), isReadByUser: !!lastReadDate, lastReadDate };
  };

  const row = toRow(ticket, user);
  const building = byId(buildings, ticket.locationBuildingId);
  const unit = byId(units, ticket.locationUnitId);
  const creator = person(ticket.creatorId);
  const own = ratingOf(ticket, user.UserId);
  const all = ratingsOf(ticket);
  // The opening message is skipped, so a ticket that a manager opens does not answer itself.
  // Events are not filtered out here: a status changed by a manager counts as a response.
  const answer = ticket.messages
    .slice(1)
    .find(({ creatorId }) => userById(creatorId)?.userType === 'Manager');
  const dateResponded = answer?.dateSubmitted;
  // A response is due 24 hours after creation; 86,400,000 is that span in milliseconds.
  const respondBy = new Date(Date.parse(ticket.createdOn) + 86_400_000).toISOString();
  // No separate date of closing is kept, so the date of the last message serves, and a later
  // message moves it.
  const dateResolvedOrClosed = ticket.status === 'Open' ? null : row.lastUpdated;
  // While nobody has responded, the current time is held against respondBy, so the ticket turns
  // late by itself. For an open ticket the missing closing date becomes the start of 1970, which
  // lies before any current due date, so that flag stays false. Stored notification choices come
  // after updateMeByEmail and replace it. An average score of 4 gives a percentage of 0.8.
  return {
    ...only(row, told),
    name: row.generatedId,
    activityTimestamp: row.lastUpdated,
    statusOptions: Object.keys(subStatuses),
    substatusOptions: Object.entries(subStatuses).map(([key, value]) => ({ key, value })),
    categoryOptions: categories,
    creator: {
      userId: creator.id,
      name: creator.name,
      typeName: creator.userType,
      mobileNumber: creator.contactInfo.mobileNumber,
      jobTitle: creator.jobTitle,
    },
    recipients: ticket.recipientIds.map(withReads),
    assignees: ticket.assigneeIds.map(withReads),
    issueUsers: peopleOf(ticket).map(withReads),
    locationAddress: building && `${building.address}${unit ? `, ${unit.name}` : ''}, ${building.city}`,
    latitude: building?.latitude,
    longitude: building?.longitude,
    buildingImageUrl: row.locationBuildingImagePreviewUrl,
    isGrantUnitEntryAccess: !!ticket.unitEntryFrom,
    availableTags: [...new Set(tickets.flatMap(({ issueTags }) => issueTags))],
    messagesActivities: seen.map((one) => toMessage(one, ticket, c.req.header('Accept-Language') === 'fr')),
    updateMeByEmail: true,
    ...ticket.updateMe[user.UserId],

    rateScore: own?.rateScore,
    rateComments: own?.rateComments,
    isShowRatingPanel: row.isShowRating && ticket.recipientType === 'TenantRecipients',
    ratingUserName: all[0] && person(all[0].rateFromUserId).name,
    averageTenantRatingScore: average(all),
    averageTenantRatingPercentage: average(all) / 5,

    dateResponded,
    respondBy,
    respondBySettingValueInHours: 24,
    isRespondBySlaViolated: (dateResponded ?? now) > respondBy,
    dateResolvedOrClosed,
    isDueDateSlaViolated: !!ticket.dueDate && new Date(dateResolvedOrClosed) > new Date(ticket.dueDate),
    ownerExpenseAmount: 0,
    propertyManagementExpenseAmount: row.expenseAmount,
    leaseAgreementId: unit && leaseOf(unit)?.id,
    defaultPrintOptions: {
      ...each(
        'printAllInformation printInternalMessages printExportedBy printPriorityLevel printTenantReadStatus printManagementReadStatus printPictureDetails hideConversation hideIncludedRecipients hidePhoneNumbers includeExpenseSummary includeAppendedExpenses includeTimeEntrySummary includeRawTimeEntries',
        false,
      ),
      printExportedBy: true,
    },
  };
}

/**
 * Three questions decide the rights: whether the user is a manager, whether the ticket is past,
 * and, for reopening, whether it is locked. A lock stops tenants alone; managers can reopen any
 * ticket that is not past.
 */
const permissionsFor = ({ isPast, isLocked }: Ticket, user: Claims) => ({
  ...each(
    'canViewRecipients canAddRecipients canRemoveRecipients canViewAssignees canAddAssignees canRemoveAssignees showRecipients showAssignees canViewIssueReadStatus canForceResolve canReportWorkInProgress canPrintIssueMemo canPrintIssue canChangeIssueCategory canViewIssuePriority canChangeIssuePriority canUseMessageTemplate canViewTenantPersonalInfo canManagerViewIssueRatings isEnableIssueScheduledDate isEnableSuitespot hasTicketSlaFeature canViewTags',
    !isTenant(user),
  ),
  ...each(
    'canResolve canClose canChangeStatus canRespond canLeaveMessages canLeaveMessagesVisibleToTenants canEditImages',
    !isPast,
  ),
  ...each('canTenantEditIssueRatings canTenantViewIssueRatings', isTenant(user)),
  ...each('canViewLocation canViewEmployeePersonalinfo', true),
  canReopen: !isPast && (!isTenant(user) || !isLocked),
});

// Changes

/** Takes over all fields of the body and writes into the conversation what has changed. */
function updateGeneral(ticket: Ticket, body: Row, { UserId }: Claims) {
  // The body is taken as the full new state. A missing messageType keeps the old one, but missing
  // issueTags empty the list.
  const { status, subStatus, priority, categoryId, messageType = ticket.messageType, issueTags = [] } = body;
  // Both refusals come before anything is written, so a bad request leaves ticket and conversation
  // as they were. The sub-status must belong to the status sent with it.
  if (!subStatuses[status]?.includes(subStatus)) refuse(400, 'A ticket can’t have this status.');
  if (!byId(categories, categoryId)) refuse(400, 'There is no such category.');

  const time = clock(body.dueDateTimeInMinutes ?? 0);
  // Three cases: an absent dueDate keeps the old one, null or an empty text clears it, and a day
  // is joined with the time. Without minutes the time is that of minute 0.
  const dueDate = body.dueDate === undefined ? ticket.dueDate : body.dueDate && `${body.dueDate}T${time}:00`;
  const scheduledDate = fromParts(body.scheduledDate);
  // Writes an event only where the value differs. Tenants can see it if the ticket is addressed to
  // them and the caller of tell has not ruled it out.
  const tell = (type: string, from: unknown, to: unknown, isVisible = true) => {
    const visibleForTenants = isVisible && ticket.recipientType === 'TenantRecipients';
    if (from !== to) say(ticket, UserId, '', { ...changed(type, from, to), visibleForTenants });
  };
  // These calls must precede the assignment below, because they compare with the values still on
  // the ticket. The sub-status is compared, so a move within the same status is recorded too.
  // Muting hides this one event from tenants.
  tell('StatusChanged', ticket.subStatus, subStatus, !body.muteTenantNotifications);
  // Priority is a matter for the team, so its event is internal even on a tenant's ticket.
  tell('PriorityChanged', ticket.priority, priority, false);
  tell('CategoryChanged', categoryName(ticket.categoryId), categoryName(categoryId));
  tell('DueDateChanged', eventDate(ticket.dueDate), eventDate(dueDate));
  tell('ScheduledDateChange', eventDate(ticket.scheduledDate), eventDate(scheduledDate));

  // The lock changes only when the body speaks of it; false lifts it.
  ticket.isLocked = body.forceResolve ?? ticket.isLocked;
  const fields = { status, subStatus, priority, categoryId, messageType, issueTags, dueDate, scheduledDate };
  Object.assign(ticket, fields);
}

/** The uploads that a message names become files of the ticket. */
const attachUploads = (ticket: Ticket, uploaderId: number, body: Row, visibleToTenants = true) =>
  (['Images', 'Documents'] as const).flatMap((list) => {
    // Images and documents arrive under different names in the body, and either may be missing,
    // which counts as none. Images come first in the result.
    const uploads: Row[] = (list === 'Images' ? body.images : body.tempDocuments) ?? [];
    const owner = { documentType: 'IssueDocument', entityId: ticket.id, list, visibleToTenants };
    return saveUploads(uploaderId, { ...owner, tempDocumentIds: uploads.map(({ id }) => id) });
  });

/**
 * Makes a ticket now, or a plan for later ones if the body asks for a schedule. The checks come
 * first, so a refused request creates nothing.
 */
function create(user: Claims, body: Row) {
  if (!body.description?.trim()) refuse(400, 'Please write a message.');
  if (!byId(categories, body.categoryId)) refuse(400, 'Please choose a category.');
  const fromTenant = isTenant(user);
  const unit = byId(units, body.locationApartmentId);
  // A missing building is taken from the unit. Without a unit the floor is the last digit of its
  // id: 32 gives '3' for the building and '2' for the floor, of which '2' is kept. For a tenant
  // the recipients and assignees in the body are ignored: the ticket goes to the tenant and two
  // fixed employees.
  const fields = {
    description: body.description,
    categoryId: Number(body.categoryId),
    priority: body.priority ?? 'Normal',
    recipientType: body.recipientType,
    messageType: body.messageType ?? 'General',
    locationBuildingId: Number(body.locationBuildingId) || unit?.buildingId,
    locationUnitId: unit?.id,
    locationFloor: unit?.floor ?? body.locationFloorId?.toString().at(-1),
    locationCommonArea: byId(commonAreas, body.locationId)?.name,
    dueDate: fromParts(body.dueDate),
    scheduledDate: fromParts(body.scheduledDate),
    recipientIds: fromTenant ? [user.UserId] : (body.recipientIds ?? []),
    assigneeIds: fromTenant ? [employees[0]!.userId, employees[3]!.userId] : (body.assigneeIds ?? []),
  };
  // A schedule ends the function here: it has no ticket yet, so the answer holds no issueId.
  if (body.isScheduledIssue) {
    const [nextDate, endDate] = [fromParts(body.startDateDto), fromParts(body.endDateDto) ?? ''];
    schedule(user.UserId, { ...fields, nextDate, endDate, frequency: body.frequency ?? 'OneTime' });
    return [{}];
  }
  const ticket = createTicket(user.UserId, fields);
  const { updateMeByEmail, updateMeBySms, updateMeByVoice } = body;
  ticket.updateMe[user.UserId] = { updateMeByEmail, updateMeBySms, updateMeByVoice };
  // The files need the ticket's id as their owner, so they are saved after its creation and then
  // hung on its opening message.
  ticket.messages[0]!.files = attachUploads(ticket, user.UserId, body);
  // Entry is asked about only when a tenant reports something in a unit. Otherwise confirmMessage
  // is false as well.
  const needUnitEntryRequest = fromTenant && !!unit;
  const confirmMessage = needUnitEntryRequest && '<p>May we enter your unit while you are away?</p>';
  return [{ issueId: ticket.id, needUnitEntryRequest, confirmMessage }];
}

/**
 * The search stays within one ticket, so a message id from another ticket is refused.
 */
const messageIn = (ticket: Ticket, id: unknown) =>
  byId(ticket.messages, id) ?? refuse(404, 'This message does not exist.');

/**
 * What a change returns becomes the answer, and nothing becomes an empty object. The route does
 * not await it, so a change has to finish synchronously.
 */
type Change = (ticket: Ticket, body: any, user: Claims, c: Context) => unknown;

/** What can be done with one ticket. */
const changes: Record<string, Change> = {
  'PUT General': updateGeneral,
  'PUT UpdateMeNotificationOptions'(ticket, { updateMeByEmail, updateMeBySms, updateMeByVoice }, { UserId }) {
    // Replaces the caller's choices as a whole; those of other people on the ticket are untouched.
    ticket.updateMe[UserId] = { updateMeByEmail, updateMeBySms, updateMeByVoice };
  },
  'PUT UnitEntry'(ticket, _body, _user, c) {
    const times = c.req.query('isAllow') === 'true' ? ['09:00', '17:00'] : [];
    // Without permission the list is empty and both ends become undefined, which withdraws an
    // earlier grant. toDetails reads the grant from unitEntryFrom.
    [ticket.unitEntryFrom, ticket.unitEntryTo] = times.map((time) => `${dayAgo(-1)}T${time}:00`);
  },
  'POST Messages'(ticket, body, user) {
    if (ticket.isPast) refuse(403, 'This ticket is closed.');
    // Whatever a tenant writes, the tenants of the ticket can read.
    const visibleForTenants = isTenant(user) || !!body.visibleForTenants;
    // Files are saved before the check below because their number decides it: a message may lack
    // text if it brings at least one file.
    const files = attachUploads(ticket, user.UserId, body, visibleForTenants);
    if (!body.messageText?.trim() && !files.length) refuse(400, 'Please write a message.');
    say(ticket, user.UserId, body.messageText ?? '', { visibleForTenants, files });
  },
};

const exportTicket: Change = ({ id, description }, body) =>
  textFile(`T-${id}`, `T-${id}\n\n${description}\n\n${JSON.stringify(body, null, 2)}\n`);

/** What only managers can do with one. */
const managerChanges: Record<string, Change> = {
  'PUT Recipients'(ticket, { recipientIds }) {
    // A single unknown id refuses the whole list and leaves the old one in place. An empty list
    // passes and removes everybody. For a tenant, being taken off can also mean losing sight of
    // the ticket.
    ticket.recipientIds = recipientIds.every(userById) ? recipientIds : refuse(400, 'Nobody has this id.');
  },
  'PUT Assignees'(ticket, { assigneeIds }) {
    ticket.assigneeIds = assigneeIds.every(userById) ? assigneeIds : refuse(400, 'Nobody has this id.');
  },
  'PUT Messages/:messageId/HideMessageForTenant'(ticket, _body, _user, c) {
    // The message stays in the conversation for managers; toDetails leaves it out for tenants.
    messageIn(ticket, c.req.param('messageId')).visibleForTenants = false;
  },
  'POST action/DirectReply'(ticket, { referenceMessageId, messageText }, { UserId }) {
    // Looking the quoted message up first makes sure that it belongs to this ticket before the
    // reply is written.
    say(ticket, UserId, messageText, { referenceMessageId: messageIn(ticket, referenceMessageId).id });
  },
  'POST action/Export': exportTicket,
  'POST action/PrintMemo': exportTicket,
};

// What the forms offer

/** Whom a ticket can go to: the team, or the tenants of a place. */
function candidates({ recipientType, buildingId, unitId, floorId }: Row, ticket?: Ticket) {
  const isTeam = recipientType === 'EmployeeRecipients';
  // The last digit of a floor's id is its number.
  const place: Row = isTeam ? {} : { buildingId, unitId, floorName: floorId?.at(-1) };
  // Missing parts of the place are skipped, so a building alone gives all its tenants. Values are
  // compared as text because the query delivers '2' where a person holds the number 2. Without a
  // ticket the two marks are undefined and drop out of the JSON.
  const users = (isTeam ? employees : tenants)
    .map(({ userId }) => person(userId))
    .filter((one) => Object.keys(place).every((key) => !place[key] || String(one[key]) === `${place[key]}`))
    .map((one) => ({
      ...one,
      isRecipient: ticket?.recipientIds.includes(one.id),
      isAssignee: ticket?.assigneeIds.includes(one.id),
    }));
  return { list: [{ name: isTeam ? 'Employees' : 'Tenants', users }] };
}
const team = { recipientType: 'EmployeeRecipients' };

/**
 * The position of a template is its folder id and its template id, and position 1 is the personal
 * folder, so the order matters.
 */
const templates = [
  ['Maintenance', 'We are on our way', '<p>Hello,</p><p>our technician is on the way to you.</p>'],
  ['My templates', 'Thank you', '<p>Thank you for your report. We will <b>get back to you</b> today.</p>'],
] as const;

/** What the outside work-order service distinguishes. */
const workOrderCategories = {
  Bathroom: ['Faucet', 'Miscellaneous'],
  Electrical: ['TV/Phone Jack', 'Miscellaneous'],
  Miscellaneous: ['Air Temperature', 'Clothes Washer', 'Hardware', 'Noise', 'Pest', 'Miscellaneous'],
};

const toOption = ({ id, name }: { id: number; name: string }) => ({ id, name });

function addOptions(api: Hono) {
  const options = '/Issues/CreateOptions';
  // A user who lives in a unit is offered that unit alone; others get all units of the building.
  // The id is converted because it may come as text from the path.
  const unitsOf = (c: Context, buildingId: unknown) => {
    const { unitId }: Row = userById(whoAsks(c).UserId)!;
    return units.filter((unit) => unit.buildingId === Number(buildingId) && (!unitId || unitId === unit.id));
  };
  api.get(`${options}/General`, (c) =>
    c.json({
      data: {
        ...each(
          'isCategoryRequired isLocaionRequired isRecipientsRequired isEmergencyAvailable showLocation notifyAssigneesEmail notifyRecipientsEmail updateMeByEmail',
          true,
        ),
        categoryOptions: categories.map((one) => ({ ...one, isImageUploadRequired: one.id === 8 })),
        commonAreaOptions: commonAreas,
        locationTypeOtpions: ['None', 'CommonArea', 'Apartment'],
        tenantDocumentUploadNoteEn: 'A photo helps us to bring the right tools.',
        tenantDocumentUploadNoteFr: 'Une photo nous aide à apporter les bons outils.',
      },
    }),
  );
  // A building appears if it has at least one unit for the caller, which leaves a tenant with
  // their own.
  api.get(`${options}/Buildings`, (c) =>
    c.json({ list: buildings.filter(({ id }) => unitsOf(c, id).length).map(toOption) }),
  );
  api.get(`${options}/Buildings/:id/Units`, (c) =>
    c.json({ list: unitsOf(c, c.req.param('id')).map(toOption) }),
  );
  api.get(`${options}/Buildings/:id/Floors`, (c) => {
    const { id, floors } = byId(buildings, c.req.param('id')) ?? refuse(404, 'This building does not exist.');
    const numbers = Array.from({ length: floors }, (_, index) => index + 1);
    // Building 3, floor 2 gets the id 32. create and candidates read the floor back from the last
    // digit, so this scheme needs floors numbered 1 to 9.
    return c.json({ list: numbers.map((number) => ({ id: id * 10 + number, name: `${number}` })) });
  });
  api.get(`${options}/Recipients`, (c) => c.json(candidates(c.req.query())));
  api.get(`${options}/Assignees`, (c) => c.json(candidates(team)));
  api.get('/Issues/:id/PossibleRecipients', (c) => {
    const ticket = ticketIn(c);
    // The building of the ticket is the starting point, and a buildingId in the query replaces it
    // because it is spread later.
    return c.json(candidates({ buildingId: ticket.locationBuildingId, ...c.req.query() }, ticket));
  });
  api.get('/Issues/:id/PossibleAssignees', (c) => c.json(candidates(team, ticketIn(c))));

  api.get('/MessageTemplates', (c) =>
    c.json({
      list: templates.map(([folderName, title, originalResponse], id) => ({
        folderId: id,
        folderName,
        isPersonal: id === 1,
        messageTemplates: [
          { templateId: id, title, response200: first100(originalResponse), originalResponse },
        ],
      })),
    }),
  );

  // Offers this company's places and the service's categories for matching. Sub-category ids build
  // on their category: the second category has id 2, and its parts start at 20, which leaves room
  // for ten.
  api.get(`${options}/SuitespotWorkOrder/:id`, (c) => {
    const toPlace = ({ id, name }: { id: number; name: string }) => ({ externalId: name, propertyId: id });
    return c.json({
      data: {
        categoryName: categoryName(ticketIn(c).categoryId),
        suitespotBuildings: buildings.map((one) => ({
          ...toPlace(one),
          suitespotUnits: unitsOf(c, one.id).map(toPlace),
        })),
        suitespotWorkOrderCategories: Object.entries(workOrderCategories).map(([name, parts], id) => ({
          id: id + 1,
          categoryReadableName: name,
          suitespotWorkOrderSubCategories: parts.map((part, place) => ({
            id: (id + 1) * 10 + place,
            subCategoryReadableName: part,
          })),
        })),
      },
    });
  });
  api.post('/Issues/action/CreateSuitespotWorkOrder/:id', (c) => {
    needManager(c);
    const jobNumber = `WO-${nextId()}`;
    const data = { jobNumber, workOrderUrl: `https://work-orders.sample.test/${jobNumber}` };
    // The order is kept on the ticket itself, and told names the field, so the details show it
    // from then on.
    ticketIn(c).suitespotWorkOrder = data;
    return c.json({ data });
  });
}

export function addTickets(api: Hono) {
  addLists(api);
  addScheduled(api);
  addRatings(api);
  addOptions(api);
  api.post('/Issues', async (c) => c.json(create(whoAsks(c), await c.req.json())));
  // Handing over ticketsOf instead of the full array gives these routes the same limits for
  // tenants as the lists.
  addRecord(api, 'Issues', {
    rows: ticketsOf,
    suffix: 'WithAttachments',
    details: toDetails,
    permissions: permissionsFor,
    documentType: 'IssueDocument',
  });
  // Merging the tables gives one loop for both. A key present in both would take the manager
  // version, so keys should stay distinct.
  for (const [key, change] of Object.entries({ ...changes, ...managerChanges })) {
    // A key is a method and a path with one space between them, so the path itself must contain
    // none.
    const [method, path] = key.split(' ') as [string, string];
    api.on(method, `/Issues/:id/${path}`, async (c) => {
      // Managers are checked for before the body is read or the ticket looked up.
      if (key in managerChanges) needManager(c);
      // Some changes are sent without a body, such as hiding a message. An empty or unreadable one
      // counts as an empty object, so each change has to cope with missing fields.
      const body = await c.req.json().catch(() => ({}));
      return c.json((change(ticketIn(c), body, whoAsks(c), c) ?? {}) as object);
    });
  }
}
