import { dayjs } from '#/core/dates';
import type { DepositCharge, Payment } from './ledgerForms';
import { chargeChoices, depositChargeBody, isPositive, paymentBody, paymentDayWarning } from './ledgerForms';

const payment: Payment = {
  category: 'rentPayment',
  charge: 812,
  amount: '1,5',
  paymentMethod: 'Cash',
  datePaid: dayjs('2024-03-05T17:20'),
  tenant: null,
  comments: '',
};

test('a payment goes out as its day, its exact amount and the charge that it settles', () => {
  expect(paymentBody(7, payment)).toMatchObject({
    leaseId: 7,
    referenceDebitLedgerEntryId: 812,
    amount: 1.5,
    datePaid: new Date(2024, 2, 5).toISOString(),
    comments: null,
  });
  expect(paymentBody(7, { ...payment, charge: 'none' }).referenceDebitLedgerEntryId).toBeNull();
});

test.each([
  ['0.01', true],
  ['0.00', false],
  ['abc', false],
  ['', false],
  ['-5', false],
  [null, false],
])('is %s an amount? %s', (amount, isOne) => {
  expect(isPositive(amount)).toBe(isOne);
});

test('a deposit that is not paid carries nothing of a payment that was typed before', () => {
  const charge: DepositCharge = {
    amount: '12.5',
    dueDate: dayjs('2024-03-05'),
    category: 3,
    isPaid: false,
    paymentMethod: 'Cash',
    datePaid: dayjs('2024-03-05'),
    tenant: 4,
    message: 'Ten letters',
    comments: 'Ten letters',
  };
  const body = depositChargeBody(7, charge);
  expect(body).toMatchObject({ amount: '12.50', markAsPaid: false });
  expect(body).not.toHaveProperty('paymentMethod');
  expect(depositChargeBody(7, { ...charge, isPaid: true })).toMatchObject({
    paymentMethod: 'Cash',
    tenantUserId: 4,
  });
});

test('an open charge is named by its space, its day and its sum', () => {
  const [none, withSpace, without] = chargeChoices([
    { id: 1, spaceName: '101', dueDate: '2024-03-05', amount: 1250 },
    { id: 2, dueDate: '2024-03-05', amount: 80 },
  ]);
  expect([none.value, withSpace.name, without.name]).toEqual([
    'none',
    '101 - March 5, 2024 - $ 1,250.00',
    'March 5, 2024 - $ 80.00',
  ]);
});

test('the day of a payment is warned about, by the first thing that is odd', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 12) });
  const warn = (day: string, start?: string, end?: string) => paymentDayWarning(dayjs(day), { start, end });
  expect(warn('2024-03-05')).toBeNull();
  expect(warn('2024-03-04')).toContain('in the past');
  expect(warn('2024-01-01', '2024-02-01')).toContain('before the lease start');
  expect(warn('2025-01-01', '2024-02-01', '2024-12-31')).toContain('outside the lease');
  expect(warn('2024-12-31', '2024-02-01', '2024-12-31')).toBeNull();
  jest.useRealTimers();
});
