import { strings } from '#/core/texts/strings';
import type { TenantTransaction } from './LeaseForTenant';
import { getFormattedSpaces, groupTransactions } from './LeaseForTenant';
import { pageOf } from './openTransaction';
import { manualPaymentStatus, paymentStatus } from './paymentStatus';
import { billingDayText } from './paymentTexts';

test.each([
  [{ paysafePurchaseStatus: 'COMPLETED' }, 'Completed', 'green'],
  [{ paysafePurchaseStatus: 'pending' }, 'Payment processing', 'blue'],
  [{}, 'Payment processing', 'blue'],
  [{ paysafeAuthorizationStatus: 'Cancelled' }, 'Cancelled', 'orange'],
  [{ paysafePurchaseStatus: 'RETURNED' }, 'Returned', 'orange'],
  [{ paysafePurchaseStatus: 'COMPLETED', paysafeRefundStatus: 'FAILED' }, 'Refund failed', 'orange'],
  [{ paysafeAuthorizationStatus: 'COMPLETED', paysafePurchaseStatus: 'FAILED' }, 'Payment failed', 'orange'],
  [{ paysafeStandaloneCreditStatus: 'PENDING' }, 'Refund processing', 'blue'],
  [{ paysafePurchaseStatus: 'HELD' }, 'HELD', 'grey'],
])('the statuses %j read "%s" in %s', (statuses, text, tone) => {
  expect(paymentStatus(statuses)).toEqual({ text, tone });
});

test.each([
  [null, 'Completed', 'green'],
  ['Applied', 'Completed', 'green'],
  ['Failed', 'Payment failed', 'orange'],
  ['Upcoming', 'Upcoming', 'grey'],
])('a payment entered by hand as %s reads "%s"', (status, text, tone) => {
  expect(manualPaymentStatus(status)).toEqual({ text, tone });
});

test.each([
  [{ paymentType: 'Online', transactionType: 'Payment' }, 'PaymentReceipt'],
  [{ paymentType: 'ManuallyEntered', transactionType: 'DepositPayment' }, 'ManuallyPaymentReceipt'],
  [{ transactionType: 'CustomCharge' }, 'LeasesPaymentInvoice'],
  [{ transactionType: 'Payment' }, null],
  [{ paymentType: 'Online', transactionType: 'Payment', navigable: false }, null],
])('%j opens %s', (transaction, page) => {
  expect(pageOf({ id: 1, navigable: true, ...transaction })).toBe(page);
});

test('transactions stand in their lists, the newest first, and the lease keeps its own order', () => {
  const add = (id: number, transactionType: string, more: Partial<TenantTransaction> = {}) => ({
    id,
    transactionType,
    effectiveOn: `2026-01-${10 + id}`,
    ...more,
  });
  const lastTransactions = [
    add(1, 'Charge', { spaceType: 'Apartment', spaceName: '101' }),
    add(2, 'CustomCharge', { customChargeCategoryName: 'Keys', paymentMethod: 'Check' }),
    add(3, 'WithholdDepositPayment'),
    add(4, 'Payment', { paymentMethod: 'Check', paymentType: 'ManuallyEntered', spaceType: 'Apartment' }),
    add(5, 'Payment', { status: 'Upcoming', paymentMethod: 'DebitCard' }),
  ];
  const lists = groupTransactions({ id: 7, lastTransactions });
  const shown = Object.values(lists).map((list) =>
    list.map(({ transaction, details }) => `${transaction.id} ${details}`),
  );
  expect(shown).toEqual([
    ['5 Debit card', '4 Cheque'],
    ['2 Keys', '1 Rent - Unit - 101'],
    ['4 Unit - Manual - Cheque', '2 Keys'],
  ]);
  expect(lastTransactions.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5]);
});

test.each([
  [[], '', ''],
  [['Parking P1', 'Parking P2'], 'Parking P1, P2', 'Stationnement P1, P2'],
  [
    ['Apartment 101', 'Parking P1', 'StorageUnit S3', 'Parking P2'],
    'Apartment 101 with Parking P1, P2 and Storage unit S3',
    'Unité 101 avec Stationnement P1, P2 et Rangement S3',
  ],
])('the spaces %j read "%s", in French "%s"', (names, text, french) => {
  const spaces = names.map((name) => {
    const [spaceType, spaceName] = name.split(' ') as [string, string];
    return { spaceType, spaceName };
  });
  expect(getFormattedSpaces({ spaces })).toBe(text);
  strings.setLanguage('fr');
  expect(getFormattedSpaces({ spaces })).toBe(french);
  strings.setLanguage('en');
});

test('the day of automatic payments has the ending of its language', () => {
  expect(billingDayText(22)).toBe('on the 22nd day of every month');
  strings.setLanguage('fr');
  expect([1, 22].map(billingDayText)).toEqual(['le 1er jour de chaque mois', 'le 22e jour de chaque mois']);
  strings.setLanguage('en');
});
