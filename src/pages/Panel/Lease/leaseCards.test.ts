import { strings } from '#/core/texts/strings';
import type { LeaseJson, LeaseSpace, LeaseTransaction } from './Lease';
import { Lease } from './Lease';

const lease = (fields: Partial<LeaseJson>): LeaseJson => ({ id: 1, name: 'A 101', ...fields });
const space = (spaceName: string, buildingName?: string): LeaseSpace => ({
  spaceName,
  spaceType: 'Apartment',
  buildingName,
});

beforeAll(() => strings.setLanguage('en'));

test('the latest payments are the first three that count', () => {
  const entry = (credit: number, transactionType: string, status: string): LeaseTransaction => ({
    transactionType,
    status,
    credit,
  });
  const transactions = [
    entry(1, 'Payment', 'cancelled'),
    entry(2, 'Charge', 'Applied'),
    entry(3, 'Payment', 'Applied'),
    entry(4, 'Payment', 'Expired'),
    entry(5, 'Payment', 'Upcoming'),
    entry(6, 'Payment', 'Applied'),
    entry(7, 'Payment', 'Applied'),
  ];
  const { data } = Lease.toLatestPaymentTransactionCard(lease({ transactions }));
  expect(data.map(({ credit }) => credit)).toEqual(['$ 3.00', '$ 5.00', '$ 6.00']);
});

test('spaces stand under their buildings; the summary also counts one without', () => {
  const spaces = [space('A1', 'North'), space('P1', 'South'), space('A2', 'North'), space('S1')];
  const groups = Lease.toSpacesCard(lease({ spaces })).data;
  expect(groups.map(({ title, items }) => [title, ...items.map(({ value }) => value)])).toEqual([
    ['North', 'A1', 'A2'],
    ['South', 'P1'],
  ]);
  const [summary] = Lease.toSummaryCard(
    lease({ spaces, paymentPeriod: 'MONTHLY', status: 'Suspended' }),
  ).data;
  expect(summary!.items.map(({ value }) => value)).toEqual([
    'Suspended',
    null,
    '4',
    'No active policies',
    '0',
    'Monthly',
  ]);
});
