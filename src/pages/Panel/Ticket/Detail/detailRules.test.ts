import type { Issue, IssuePermissions } from '../Issue';
import { exportOptions, toExportForm } from './exportOptions';
import { placeInBuilding } from './placeInBuilding';
import { canChangeStatus, canChangeStatusQuickly, progressTabs } from './statusRules';

const options = (keys: string[], recipientType: Issue['recipientType']) =>
  exportOptions({
    id: 1,
    recipientType,
    defaultPrintOptions: Object.fromEntries(keys.map((key) => [key, false])),
  }).map(({ value }) => value);

const team = 'EmployeeRecipients';
test.each([
  [
    'costs stand last, below a line',
    team,
    ['a', 'includeExpenseSummary', 'b'],
    ['a', 'b', 'SeparateLine', 'includeExpenseSummary'],
  ],
  ['costs alone need no line', team, ['includeRawTimeEntries'], ['includeRawTimeEntries']],
  ['some keys are no options', team, ['a', 'tenantIds', 'includeExpenseAndOrTimeEntry'], ['a']],
  ['tenants of the ticket can be picked', 'TenantRecipients', ['a'], ['a', 'showTenantOnly']],
] as const)('export options: %s', (_, recipientType, keys, expected) => {
  expect(options([...keys], recipientType)).toEqual(expected);
});

test('the export names tenants only with their option', () => {
  expect(toExportForm(['a', 'SeparateLine'], [7])).toEqual({ a: true });
  expect(toExportForm(['a', 'showTenantOnly'], [7])).toEqual({
    a: true,
    onlyShowTenantsInBuilding: true,
    tenantIds: [7],
  });
});

test.each([
  [{ locationType: 'Apartment', locationFloor: '3', locationUnit: '301' }, '3 floor Unit 301'],
  [{ locationType: 'Apartment', locationUnit: '301' }, 'Unit 301'],
  [{ locationType: 'CommonArea', locationCommonArea: 'Gym', locationFloor: '1' }, 'Gym, Common area'],
  [{ locationType: 'CommonArea' }, ''],
  [{ locationType: 'None' }, ''],
] as [Partial<Issue>, string][])('%j is at "%s"', (place, text) => {
  expect(placeInBuilding({ id: 1, ...place })).toBe(text);
});

const ticket: Issue = { id: 7, status: 'Open' };

test.each<[string, Partial<Issue>, IssuePermissions, boolean, quickly?: boolean]>([
  ['an open ticket', {}, { canChangeStatus: true }, true],
  ['without the permission', {}, {}, false],
  ['a resolved one that stays so', { status: 'Resolved' }, { canChangeStatus: true }, false],
  [
    'a resolved one that may open again',
    { status: 'Resolved' },
    { canChangeStatus: true, canReopen: true },
    true,
  ],
  [
    'a cancelled one, in the quick edit alone',
    { status: 'Canceled' },
    { canChangeStatus: true },
    false,
    true,
  ],
  ['a past one', { isPast: true }, {}, false],
])('the status can change: %s', (_, changes, permissions, expected, quickly = expected) => {
  expect(canChangeStatus({ ...ticket, ...changes }, permissions)).toBe(expected);
  expect(canChangeStatusQuickly({ ...ticket, ...changes }, permissions)).toBe(quickly);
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
