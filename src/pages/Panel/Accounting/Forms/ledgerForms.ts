import { normalizeAmount } from '#/components/numbers/inputRules';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import type { Dayjs } from '#/core/dates';
import { dayjs, noonOf, readDate } from '#/core/dates';
import { toCurrency, toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { LeaseJson } from '#/pages/Panel/Lease/Lease';
import type { OpenCharge } from '../LedgerEntriesService';

/** How somebody pays whom no online payment reaches. */
const manualMethods = [
  'Interac',
  'CreditCard',
  'Cash',
  'Check',
  'WireTransfer',
  'BankDraft',
  'PreAuthorizedDebit',
];

const toMethods = (methods: string[]): SelectOption<string>[] =>
  methods.map((value) => ({ name: getText(`receivePayment.${value}`) ?? value, value }));

/** In the server's order. */
export const methodsFrom = (offered?: string[] | null) =>
  toMethods((offered ?? []).filter((method) => manualMethods.includes(method)));

export const depositMethods = () => toMethods([...manualMethods, 'Other']);

const NO_CHARGE = 'none';

/** What a payment can settle, the open charges behind "None". */
export const chargeChoices = (charges?: OpenCharge[] | null): SelectOption<number | string>[] => [
  { name: strings.leases.row.none, value: NO_CHARGE },
  ...(charges ?? []).map(({ id, spaceName, dueDate, amount }) => ({
    name: [spaceName, toDateDisplayFormat(dueDate), `$ ${toCurrency(amount)}`].filter(Boolean).join(' - '),
    value: id,
  })),
];

export const tenantChoices = (lease?: LeaseJson) =>
  (lease?.tenants ?? []).map(({ id, name }) => ({ name, value: id }));

/** What is odd about the day of a payment. It never keeps anybody from saving. */
export function paymentDayWarning(date: Dayjs | null, lease?: Pick<LeaseJson, 'start' | 'end'>) {
  if (!date) return null;
  const { beforeStart, beforeStartOrAfterEnd, beforeToday } = strings.receivePayment.row.warning;
  const isBefore = (day: Dayjs) => date.isBefore(day, 'day');
  const [start, end] = [lease?.start, lease?.end].map((day) => (day ? readDate(day) : null));
  if (start && end && (isBefore(start) || date.isAfter(end, 'day'))) return beforeStartOrAfterEnd;
  if (start && !end && isBefore(start)) return beforeStart;
  return isBefore(dayjs()) ? beforeToday : null;
}

type Amount = string | number | null;

/** The amount as the money fields show it. */
export const amountOf = (amount: Amount) => Number(normalizeAmount(String(amount ?? '')));
export const isPositive = (amount: Amount) => amountOf(amount) > 0;

export interface Payment {
  category: 'rentPayment' | 'specificCharge';
  charge: number | string | null;
  amount: Amount;
  paymentMethod: string | null;
  datePaid: Dayjs | null;
  tenant: number | null;
  comments: string;
}

export const paymentBody = (leaseId: number, payment: Payment) => ({
  isDepositPayment: false,
  referenceDebitLedgerEntryId: payment.charge === NO_CHARGE ? null : payment.charge,
  leaseClauseId: null,
  amount: amountOf(payment.amount),
  paymentMethod: payment.paymentMethod,
  // Not noon, as other days: for this request the server expects the phone's midnight.
  datePaid: payment.datePaid?.startOf('day').toISOString() ?? null,
  comments: payment.comments || null,
  tenantUserId: payment.tenant,
  leaseId,
});

export interface DepositCharge {
  amount: Amount;
  dueDate: Dayjs | null;
  category: number | null;
  isPaid: boolean;
  paymentMethod: string | null;
  datePaid: Dayjs | null;
  tenant: number | null;
  message: string;
  comments: string;
}

export const depositChargeBody = (leaseId: number, charge: DepositCharge) => ({
  leaseId,
  amount: normalizeAmount(String(charge.amount)),
  comments: charge.comments,
  customChargeCategoryId: charge.category,
  dueDate: charge.dueDate && noonOf(charge.dueDate),
  isDeposit: true,
  markAsPaid: charge.isPaid,
  messageToTenants: charge.message,
  // What was chosen before the switch went off again doesn't count.
  ...(charge.isPaid && {
    datePaid: charge.datePaid && noonOf(charge.datePaid),
    paymentMethod: charge.paymentMethod,
    tenantUserId: charge.tenant ?? undefined,
  }),
});

export interface DepositPayment {
  charge: number | string | null;
  amount: Amount;
  paymentMethod: string | null;
  datePaid: Dayjs | string | null;
  tenant: number | null;
  comments: string;
}

export const depositPaymentBody = (leaseId: number, payment: DepositPayment) => ({
  amount: amountOf(payment.amount),
  comments: payment.comments || undefined,
  // A charge's own day goes back as the server wrote it.
  datePaid: dayjs.isDayjs(payment.datePaid) ? noonOf(payment.datePaid) : payment.datePaid,
  isDepositPayment: true,
  leaseId,
  paymentMethod: payment.paymentMethod,
  referenceDebitLedgerEntryId: payment.charge === NO_CHARGE ? null : (payment.charge ?? undefined),
  tenantUserId: payment.tenant ?? undefined,
});
