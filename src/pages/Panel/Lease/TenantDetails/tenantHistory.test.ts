import { strings } from '#/core/texts/strings';
import { getHistoryData } from './tenantHistory';

const rowsOf = (event: string, additionalData?: object) =>
  getHistoryData([
    { tenantHistoryId: 1, event, date: '2026-05-04T10:00:00', additionalData },
  ])[0]?.content.map(({ key, value }) => (key ? `${key}: ${value}` : value));

const birthday = (newValue: string) => ({
  propertyName: 'DateOfBirth',
  oldValue: '1990-02-03 00:00:00',
  newValue,
});
const firstName = { propertyName: 'FirstName', oldValue: null, newValue: '&lt;b&gt;Élise&lt;/b&gt;' };
const invitation = 'Name: Élise, Email: elise@sample.test, SendTo: elise@sample.test';

beforeAll(() => strings.setLanguage('en'));

test.each<[string, object | undefined, (string | undefined)[] | undefined]>([
  ['Created', undefined, []],
  ['InfoUpdated', { properties: [birthday('1990-02-03 05:00:00')], by: 1 }, undefined],
  [
    'InfoUpdated',
    { properties: [birthday('1990-02-03 05:00:00'), firstName], by: 1 },
    ['First name', 'New value:: Élise', 'Previous value:: --'],
  ],
  [
    'InfoUpdated',
    {
      properties: [
        { propertyName: 'IsActive', oldValue: true, newValue: false },
        { propertyName: 'DateOfBirth', oldValue: null, newValue: '5/10/1990 12:00:00 AM' },
      ],
    },
    [
      'Active',
      'New value:: --',
      'Previous value:: --',
      'Date of birth',
      'New value:: May 10, 1990',
      'Previous value:: --',
    ],
  ],
  [
    'InfoUpdated',
    { properties: [], comment: 'NotificationMethod: SMS' },
    ['Notification method: SMS', 'Subscribed'],
  ],
  [
    'UnsubscribeNotification',
    { comment: 'Unsubscribe, NotificationMethod: Email' },
    ['Notification method: Email', 'Unsubscribed'],
  ],
  [
    'InvitationEmailSent',
    { comment: invitation, manualSent: true },
    [
      'Name: Élise',
      'E-mail: elise@sample.test',
      'Invitation sent to: elise@sample.test',
      'Invitation sent manually',
    ],
  ],
  [
    'InvitationEmailSent',
    { comment: invitation },
    ['Name: Élise', 'E-mail: elise@sample.test', 'Invitation sent to: elise@sample.test'],
  ],
  [
    'AddedToUnit',
    {
      unitId: 7,
      unitName: '101',
      leaseStart: '2026-05-04',
      leaseEnd: null,
      newPrice: 1250,
      storageUnits: ['S1', 'S2'],
      categoryNameFr: 'Plomberie',
      categoryName: 'Plumbing',
    },
    [
      'Unit name: 101',
      'Lease start: May 4, 2026',
      'Lease end: --',
      'New price: +$1,250.00',
      'Storage space(s)',
      '  S1',
      '  S2',
      'Category name: Plumbing',
    ],
  ],
  ['IssueCreated', { fileName: 'a.pdf' }, []],
])('%s with %j', (event, additionalData, rows) => expect(rowsOf(event, additionalData)).toEqual(rows));

test('the newest stands first, and an event that is new to the app has no title', () => {
  const entries = [3, 9, 5].map((tenantHistoryId) => ({
    tenantHistoryId,
    event: `Event${tenantHistoryId}`,
    date: `2026-05-0${tenantHistoryId}`,
  }));
  expect(getHistoryData(entries).map(({ date, title }) => [date, title])).toEqual([
    ['May 9, 2026', ''],
    ['May 5, 2026', ''],
    ['May 3, 2026', ''],
  ]);
});
