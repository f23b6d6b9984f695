import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { SelectionStep, TicketForm } from './createForm';
import type { GeneralUpdate, TicketChange } from './generalUpdate';
import { generalUpdate, updatedFields } from './generalUpdate';
import type { Issue, IssuePermissions } from './Issue';
import type { IssueUser as User } from './IssueUser';
import { IssueUser } from './IssueUser';
import { canChangeStatus, progressTabs } from './progress';
import { PossibleRateScores, RateScoreNumber, scoreOfAverage } from './Rating';
import { Ticket } from './Ticket';
import { TicketMessage } from './TicketMessage';

afterEach(() => strings.setLanguage('en'));

const ticket: Issue = {
  id: 7,
  categoryId: 26,
  category: 'Plumbing',
  categoryOptions: [
    { id: 26, name: 'Plumbing' },
    { id: 9, name: 'Electrical' },
  ],
  status: 'Open',
  subStatus: 'NotStarted',
  priority: 'Normal',
  issueTags: ['a'],
  dueDate: '2024-05-10T14:30:00',
  scheduledDate: '2024-05-08T09:15:20',
};
const at = (day: number, hour: number, minute: number, second = 0) => ({
  year: 2024,
  month: 5,
  day,
  hour,
  minute,
  second,
});

describe('the general update of a ticket', () => {
  test('carries every field', () => {
    expect(generalUpdate(ticket, { priority: 'Urgent' }, { ticketType: 'OPEN' })).toEqual({
      id: 7,
      categoryId: 26,
      status: 'Open',
      subStatus: 'NotStarted',
      priority: 'Urgent',
      issueTags: ['a'],
      dueDate: '2024-05-10',
      dueDateTimeInMinutes: 870,
      scheduledDate: at(8, 9, 15, 20),
      ticketType: 'OPEN',
    });
  });

  test.each<[string, Partial<Issue>, TicketChange, Partial<GeneralUpdate>]>([
    [
      'a new due time',
      {},
      { dueDateTimeInMinutes: 600 },
      { dueDate: '2024-05-10', dueDateTimeInMinutes: 600 },
    ],
    ['due at midnight', {}, { dueDateTimeInMinutes: 0 }, { dueDateTimeInMinutes: 0 }],
    [
      'no due date any more',
      {},
      { dueDate: null, dueDateTimeInMinutes: null },
      { dueDate: null, dueDateTimeInMinutes: null },
    ],
    ['a new scheduled day', {}, { scheduledDate: '2024-05-20' }, { scheduledDate: at(20, 9, 15) }],
    ['scheduled at midnight', {}, { scheduledTimeInMinutes: 0 }, { scheduledDate: at(8, 0, 0) }],
    [
      'no schedule any more',
      {},
      { scheduledDate: null, scheduledTimeInMinutes: null },
      { scheduledDate: null },
    ],
    [
      'a first scheduled day',
      { scheduledDate: null },
      { scheduledDate: '2024-05-20' },
      { scheduledDate: at(20, 0, 0) },
    ],
  ])('%s', (_, held, change, expected) => {
    expect(generalUpdate({ ...ticket, ...held }, change)).toMatchObject(expected);
  });

  test('has no due date where there never was one', () => {
    const body = generalUpdate({ ...ticket, dueDate: null }, { priority: 'Urgent' });
    expect(body).not.toHaveProperty('dueDate');
    expect(body.dueDateTimeInMinutes).toBe(0);
  });

  test('keeps what an update that still waits would have changed', () => {
    const waiting = generalUpdate(ticket, {
      status: 'Resolved',
      subStatus: 'Complete',
      forceResolve: true,
      messageType: 'Announcement',
      dueDate: null,
      dueDateTimeInMinutes: null,
    });
    const body = generalUpdate(ticket, { categoryId: 9 }, { waiting });
    expect(body).toEqual({ ...waiting, categoryId: 9 });
    expect(updatedFields(ticket, body)).toEqual({
      status: 'Resolved',
      subStatus: 'Complete',
      priority: 'Normal',
      issueTags: ['a'],
      messageType: 'Announcement',
      categoryId: 9,
      category: 'Electrical',
      dueDate: null,
      scheduledDate: '2024-05-08T09:15:20',
    });
  });
});

describe('the body that creates a ticket', () => {
  const form: TicketForm = {
    category: 26,
    message: 'a\nb',
    building: 3,
    area: 'None',
    notifications: ['email'],
    messageType: 'General',
  };
  const files = [
    { local: { uri: 'a', fileName: 'a.png' }, isImage: true, remote: { id: 1, contentType: 'image/png' } },
    { local: { uri: 'b', fileName: 'still-loading.png' }, isImage: true, isUploading: true },
    { local: { uri: 'c', fileName: 'plan.pdf' }, isImage: false, remote: { id: 2 } },
  ];

  test.each([
    ['TenantRecipients', 'Manager', true],
    ['EmployeeRecipients', 'Manager', false],
    ['TenantRecipients', 'Tenant', false],
  ] as const)('%s by a %s: tenants see its files: %s', (recipientType, currentUserType, isVisible) => {
    expect(Ticket.toCreateForm({ ...form, currentUserType }, files, recipientType)).toMatchObject({
      description: 'a<br />b',
      updateMeByEmail: true,
      updateMeBySms: false,
      images: [{ id: 1, isVisibleToTenants: isVisible }],
      tempDocuments: [{ id: 2, visibleToTenants: isVisible }],
    });
  });

  test.each([
    [{ area: 'None' }, false, ['None', null, null, null, null]],
    [
      { area: 'CommonArea', commonArea: 4, floor: 'UNSPECIFIED' },
      false,
      ['CommonArea', 'CommonArea', 4, null, null],
    ],
    [{ area: 'CommonArea', commonArea: 4, floor: 12 }, false, ['CommonArea', 'CommonArea', 4, 12, null]],
    [{ area: 'Apartment', unit: 'UNSPECIFIED' }, false, ['Apartment', 'Apartment', null, null, null]],
    [{ area: 815 }, true, ['Apartment', 815, null, null, 815]],
  ])('the place %p', (place, forTenant, expected) => {
    const body: any = Ticket.toCreateForm({ ...form, ...place }, [], 'TenantRecipients', forTenant);
    const { locationType, mergedSpaces, locationId, locationFloorId, locationApartmentId } = body;
    expect([locationType, mergedSpaces, locationId, locationFloorId, locationApartmentId]).toEqual(expected);
  });

  const step: SelectionStep = {
    selectedUsers: [{ id: 5 }],
    notifications: ['sms'],
    emergencyNotifications: ['emergency'],
    detailData: { dueDate: '2024-05-10', dueTime: 0, priority: '' },
    scheduledTicketInfo: {
      isSendingNow: true,
      isRecurringTicket: true,
      endDate: '2024-05-31',
      frequency: 'Daily',
    },
  };

  test('what is sent now is sent once, and midnight is a time', () => {
    expect(Ticket.toCreateRecipientsForm(step)).toEqual({
      recipientIds: [5],
      notifyRecipientsEmail: false,
      notifyRecipientsSms: true,
      notifyRecipientsVoice: false,
      emergency: true,
      dueDate: at(10, 0, 0),
      scheduledDate: null,
      priority: null,
      isScheduledIssue: false,
      startDateDto: null,
      isRecurringIssue: false,
      endDateDto: null,
      frequency: 'Daily',
    });
  });

  test('a day without a time gets the current one', () => {
    jest.useFakeTimers({ now: dayjs('2024-05-01T13:45:10').valueOf() });
    const body = Ticket.toCreateAssigneesForm({
      ...step,
      detailData: { scheduledDate: '2024-05-10' },
      scheduledTicketInfo: {
        ...step.scheduledTicketInfo,
        isSendingNow: false,
        sendDate: '2024-05-12',
        sendTime: 570,
      },
    });
    jest.useRealTimers();
    expect(body).toMatchObject({
      scheduledDate: at(10, 13, 45, 10),
      startDateDto: at(12, 9, 30),
      isRecurringIssue: true,
      endDateDto: at(31, 0, 0),
    });
  });
});

describe('what an event changed', () => {
  const json = (...ChangedProperties: object[]) => JSON.stringify({ ChangedProperties });
  const local = (utc: string, format: string) => dayjs(`${utc}Z`).format(format);

  test.each([
    [
      'StatusChanged',
      { OldValue: 'NotStarted', NewValue: 'WorkInProgress' },
      'Not started',
      'Work in progress',
    ],
    [
      'CategoryChanged',
      { OldValue: 'Water', OldValueNameFr: 'Dégât d’eau', OldValueNameEn: '', NewValue: 'Odor' },
      'Water',
      'Odor',
    ],
    [
      'DueDateChanged',
      { OldValue: '3/14/2024 2:05:00 PM', NewValue: '3/15/2024 2:05:00 PM' },
      local('2024-03-14T14:05', 'M/D/YYYY'),
      local('2024-03-15T14:05', 'M/D/YYYY'),
    ],
    [
      'DueDateChanged',
      { OldValue: '3/14/2024 12:30:00 AM', NewValue: '3/14/2024 12:30:00 PM' },
      local('2024-03-14T00:30', 'M/D/YYYY LT'),
      local('2024-03-14T12:30', 'M/D/YYYY LT'),
    ],
    [
      'ScheduledDateChange',
      { OldValue: '3/14/2024 2:05:00 PM' },
      local('2024-03-14T14:05', 'M/D/YYYY LT'),
      'No scheduled date',
    ],
  ])('%s %p', (type, change, oldValue, newValue) => {
    expect(TicketMessage.getChangedValues(type, json(change))).toEqual([{ oldValue, newValue }]);
  });

  test('reads the names in the user’s language, and survives odd data', () => {
    strings.setLanguage('fr');
    const change = { OldValue: 'Water', OldValueNameFr: 'Dégât d’eau', NewValue: 'Odor' };
    expect(TicketMessage.getChangedValues('CategoryChanged', json(change))?.[0].oldValue).toBe('Dégât d’eau');
    expect(TicketMessage.getChangedValues('CategoryChanged', '{')).toBeNull();
    expect(TicketMessage.getChangedValues('ResolveOverdue', json(change))).toBeNull();
  });
});

test('a tenant’s conversation ends with the ticket’s creation', () => {
  const message = (id: number, dateSubmitted: string, creatorId: number) =>
    ({ id, dateSubmitted, creatorId }) as never;
  const detail: Issue = {
    ...ticket,
    createdBy: 'Jane',
    createdOn: '2024-05-01',
    recipients: [{ id: 2, name: 'Jane' }],
    messagesActivities: [message(1, '2024-05-02T08:00Z', 2), message(2, '2024-05-03T08:00Z', 9)],
  };
  const { messagesActivities } = Ticket.detailsFromJson(detail, 'DETAIL', {}, { id: 2, type: 2 })!;
  expect(messagesActivities.map(({ id, direction, title }) => [id, direction, title])).toEqual([
    [2, 'in', null],
    [1, 'out', null],
    [undefined, 'in', 'Ticket created'],
  ]);
  expect(messagesActivities[2].recipients).toMatchObject([{ id: 2, name: 'Jane' }]);
  expect(Ticket.detailsFromJson(detail, 'DETAIL', {}, { id: 2, type: 1 })!.messagesActivities).toHaveLength(
    2,
  );
});

test('people: each once, the first four by name, floors in their order', () => {
  const [a, b, c] = ['Ann', 'Bob', 'Cy'].map((userName, userId) => ({ userId, userName }));
  const reply = { list: [{ users: [a, b] }, {}, { users: [b, c] }] };
  expect(IssueUser.fromResponseJsonArray(reply).map(({ name }) => name)).toEqual(['Ann', 'Bob', 'Cy']);
  expect(IssueUser.fromResponseJsonArray(null)).toEqual([]);

  const six = [...'ABCDEF'].map((name, id) => ({ id, name }));
  const [assignees, recipients] = Ticket.getRecipientsCard([], six, 'EmployeeRecipients');
  expect([assignees.title, recipients.title]).toEqual(['6 employees', '0 employees']);
  expect(assignees.items.map(({ key }) => key)).toEqual(['A ', 'B ', 'C ', 'D & 2 others']);

  const onFloors = ['Ground', '10', '2'].map((floorName, id) => ({ id, name: 'A', floorName }) as User);
  const groups = IssueUser.getUsersCardGroupedByAttribute(onFloors, 'floorName', 'Floor ');
  expect(groups.map(({ title }) => title)).toEqual(['Floor 2', 'Floor 10', 'Floor Ground']);
});

test.each<[string, Partial<Issue>, IssuePermissions, boolean]>([
  ['an open ticket', {}, { canChangeStatus: true }, true],
  ['without the permission', {}, {}, false],
  ['a resolved one that stays so', { status: 'Resolved' }, { canChangeStatus: true }, false],
  [
    'a resolved one that may open again',
    { status: 'Resolved' },
    { canChangeStatus: true, canReopen: true },
    true,
  ],
  ['a cancelled one', { status: 'Canceled' }, { canChangeStatus: true, canReopen: true }, false],
  ['a past one', { isPast: true }, { canChangeStatus: true }, false],
])('the status can change: %s', (_, changes, permissions, expected) => {
  expect(canChangeStatus({ ...ticket, ...changes }, permissions)).toBe(expected);
});

test('progress tabs', () => {
  const texts = (...args: Parameters<typeof progressTabs>) => progressTabs(...args).map(({ name }) => name);
  const withCancel: Issue = { ...ticket, statusOptions: ['Open', 'Resolved', 'Canceled'] };
  expect(texts(ticket, 'OPEN')).toEqual(['In progress', 'Resolve']);
  expect(texts(withCancel, 'OPEN', 'Resolved')).toEqual(['In progress', 'Resolved', 'Cancel ticket']);
  expect(texts({ ...withCancel, isPast: true }, 'OPEN')).toEqual([]);
  // Resolved is neither of the tenant's tabs, so none is selected.
  expect(texts({ ...ticket, status: 'Resolved' }, 'FOR_TENANT')).toEqual(['In progress', 'Cancel ticket']);
});

test('scores and averages', () => {
  expect([RateScoreNumber.Neutral, RateScoreNumber[3], RateScoreNumber[0]]).toEqual([
    3,
    'Neutral',
    'DidNotRespond',
  ]);
  expect([4.5, 2.4, 0, null].map(scoreOfAverage)).toEqual([
    'VerySatisfied',
    'Dissatisfied',
    'DidNotRespond',
    'DidNotRespond',
  ]);
  expect(PossibleRateScores.map(({ key }) => key)).toEqual([1, 2, 3, 4, 5]);
});
