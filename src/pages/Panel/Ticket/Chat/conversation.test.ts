import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { Issue, IssueMessage } from '../Issue';
import { toIssueUsers } from '../IssueUser';
import { suitespotCategory } from '../WorkOrder/suitespotCategory';
import { conversationOf, isFromOthers, picturesOf, sentAt } from './conversation';
import { changedValues } from './events';

afterEach(() => strings.setLanguage('en'));

const at = (days: number, more: object = {}) =>
  ({
    id: days,
    dateSubmitted: dayjs().startOf('day').subtract(days, 'day').toISOString(),
    ...more,
  }) as IssueMessage;

describe('the order of a conversation', () => {
  const ticket = {
    id: 1,
    createdOn: at(9).dateSubmitted,
    messagesActivities: [at(0), at(5), at(1)],
  } as Issue;
  const keys = (about: Issue, isTenant: boolean, hasRating: boolean) =>
    conversationOf(about, isTenant, hasRating, dayjs().format('YYYY-MM-DD')).map(({ key }) => key);

  it('runs from the oldest to the newest, with a heading for yesterday and today', () => {
    expect(keys(ticket, false, false)).toEqual(['5', 'yesterday', '1', 'today', '0']);
  });
  it('begins with the creation for tenants and ends with the rating, which is of today', () => {
    const old = { ...ticket, messagesActivities: [at(5)] };
    expect(keys(old, true, true)).toEqual(['null', '5', 'today', 'rating']);
  });
  it('is empty without messages', () => expect(keys({ id: 1 }, false, false)).toEqual([]));

  it('shows a waiting message once when the ticket holds it already, and none for another with the same words', () => {
    const write = (id: number, text: string, seconds: number, more = {}) => {
      const dateSubmitted = dayjs().subtract(1, 'year').add(seconds, 'second').toISOString();
      return at(0, { id, text, dateSubmitted, creatorId: 7, ...more });
    };
    const waiting = { isLocalGenerated: true, isSending: true };
    const messagesActivities = [
      write(1, 'Hello?', -600),
      write(2, 'Hello?', 600, { creatorId: 8 }),
      write(3, '<p>R&amp;D is <b>cold</b>,</p><p>very cold.</p>', 600),
      write(-1, 'R&D is cold,\nvery cold. ', 0, waiting),
      write(-2, 'R&D is cold,\nvery cold. ', 20, waiting),
      write(-3, 'Hello?', 40, waiting),
      write(4, 'Tom comes at 9.', 600, { visibleForTenants: false }),
      write(-4, 'Tom comes at 9.', 605, { ...waiting, visibleForTenants: true }),
    ];
    const shown = ['1', '2', '3', '4', '-2', '-3', '-4'];
    expect(keys({ id: 1, messagesActivities }, false, false)).toEqual(shown);
  });
});

it('leafs through the pictures from the newest on, without those that are gone', () => {
  const file = (url: string, more = {}) => ({ url, messageRenderType: 'Image', ...more });
  const messagesActivities = [
    at(3, { attachments: [file('old')] }),
    at(1, { attachments: [file('new'), file('gone', { isAttachmentDeletedOrHidden: true })] }),
    at(0, { attachments: [file('text', { messageRenderType: 'Document' })] }),
    at(0, { attachments: [file('withdrawn')], isImageDeletedOrHidden: true }),
  ];
  expect(picturesOf({ id: 1, messagesActivities }).map(({ url }) => url)).toEqual(['new', 'old']);
});

it('reads a time without a zone as UTC', () => {
  const times = ['2024-03-14T14:05:00', '2024-03-14T14:05:00Z', '2024-03-14T10:05:00-04:00'];
  for (const dateSubmitted of times)
    expect(sentAt({ dateSubmitted }).valueOf()).toBe(Date.UTC(2024, 2, 14, 14, 5));
});

const [MANAGER, TENANT] = [1, 2];

it.each([
  // The viewer is number 7; number 8 has created the ticket.
  ['a manager, own message', MANAGER, { creatorId: 7, creatorType: 'Manager' }, false],
  ['a manager, message of a colleague', MANAGER, { creatorId: 9, creatorType: 'Manager' }, false],
  ['a manager, message of a tenant', MANAGER, { creatorId: 9, creatorType: 'Tenant' }, true],
  ['a manager, reminder', MANAGER, { creatorId: null, creatorType: 'Internal' }, false],
  ['a manager, others to tenants', MANAGER, { creatorId: 9, creatorType: '', visibleForTenants: true }, true],
  ['a manager, others to employees', MANAGER, { creatorId: 9, creatorType: '' }, false],
  ['a manager, others who created it', MANAGER, { creatorId: 8, creatorType: '' }, true],
  ['a tenant, own message', TENANT, { creatorId: 7, creatorType: 'Tenant' }, false],
  ['a tenant, message of a neighbour', TENANT, { creatorId: 9, creatorType: 'Tenant' }, true],
  ['a tenant, reminder', TENANT, { creatorId: null, creatorType: 'Internal' }, true],
])('the side of a message: %s', (_, type, message, expected) => {
  const ticket = { id: 1, creator: { userId: 8, name: '' } };
  const user = { id: 7, type, profile: null };
  expect(isFromOthers({ message: message as IssueMessage, ticket, user })).toBe(expected);
});

it.each([
  ['Air Conditioning', { categoryId: 1, subCategoryId: 11 }],
  ['Air-Conditioning', { categoryId: 1, subCategoryId: 11 }],
  ['Something new', { categoryId: 1, subCategoryId: null }],
  ['Plumbing', { categoryId: null, subCategoryId: null }],
])('the work-order category of a ticket about %s', (categoryName, expected) => {
  const suitespotWorkOrderCategories = [
    {
      id: 1,
      categoryReadableName: 'Miscellaneous',
      suitespotWorkOrderSubCategories: [{ id: 11, subCategoryReadableName: 'Air Temperature' }],
    },
  ];
  const options = { categoryName, suitespotWorkOrderCategories, suitespotBuildings: [] };
  expect(suitespotCategory(options)).toEqual(expected);
});

describe('what an event changed', () => {
  const json = (...ChangedProperties: object[]) => JSON.stringify({ ChangedProperties });
  const valuesOf = (messageEventType: string, additionalDataJson: string) =>
    changedValues({ messageEventType, additionalDataJson });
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
    ['CategoryChanged', { OldValue: 26, NewValue: 27 }, 26, 27],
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
    expect(valuesOf(type, json(change))).toEqual([{ oldValue, newValue }]);
  });

  test('reads the names in the user’s language, and survives odd data', () => {
    strings.setLanguage('fr');
    const change = { OldValue: 'Water', OldValueNameFr: 'Dégât d’eau', NewValue: 'Odor' };
    expect(valuesOf('CategoryChanged', json(change))[0].oldValue).toBe('Dégât d’eau');
    expect(valuesOf('CategoryChanged', '{')).toEqual([]);
  });
});

it('offers everybody once, from whatever groups they come', () => {
  const [a, b, c] = ['Ann', 'Bob', 'Cy'].map((userName, userId) => ({ userId, userName }));
  const reply = { list: [{ users: [a, b] }, {}, { users: [b, c] }] };
  expect(toIssueUsers(reply).map(({ name }) => name)).toEqual(['Ann', 'Bob', 'Cy']);
});
