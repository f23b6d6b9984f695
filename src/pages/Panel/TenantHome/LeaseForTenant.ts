import { readDate } from '#/core/dates';
import type { DateTimeObject } from '#/core/formats';
import { humpToSpace } from '#/core/text';
import { getText, strings } from '#/core/texts/strings';
import type { ListModel } from '#/network/ListModel';

type Text = string | null;
type Amount = number | null;

/** A charge, payment or refund, as its tenant sees it. */
export interface TenantTransaction {
  id: number;
  transactionType: string;
  status?: Text;
  effectiveOn?: Text;
  timeStamp?: Text;
  /** "Online" or "ManuallyEntered"; charges have none. */
  paymentType?: Text;
  paymentMethod?: Text;
  paymentAuthor?: Text;
  spaceType?: Text;
  spaceName?: Text;
  customChargeCategoryName?: Text;
  amount?: Amount;
  totalAmount?: Amount;
  /** There is something to open. */
  navigable?: boolean;
  isDeposit?: boolean;

  // Of an invoice
  transactionId?: Text;
  companyLegalName?: Text;
  federalTaxNumber?: Text;
  provincialTaxNumber?: Text;
  taxGroupName?: Text;
  /** Rates are fractions. */
  taxInfoes?: { taxName: string; taxRate?: Amount; taxAmount?: Amount }[] | null;
  isTaxOverWritten?: boolean;
  taxRate?: Amount;
  taxAmount?: Amount;
  messageToTenants?: Text;

  // Of a payment that the company entered
  manualPaymentReceiptDescription?: Text;
  buildings?: string[] | null;
  spaces?: string[] | null;
  referenceTransactionId?: Text;
}

export interface TenantSpace {
  spaceId?: number;
  unitId?: number | null;
  spaceType: string;
  spaceName: string;
  spaceAddress?: Text;
  status?: Text;
  insurancePolicyExist?: boolean;
  hasPreviousInsuranceQuote?: boolean;
  previousInsuranceQuoteRecallUrl?: Text;
  insuranceDirectQuoteUrl?: Text;
  isTenantInsuranceRequired?: boolean;
  isCommercialUnit?: boolean;
  needToShowOnlineInsuranceContents?: boolean;
}

export interface TenantLease {
  id: number;
  name?: Text;
  spaces?: TenantSpace[] | null;
  /** The lease keeps a running balance. */
  isTrackBalance?: boolean;
  isLeaseAgreementImportedFromHopem?: boolean;
  hopemBalance?: Amount;
  /** Above zero the tenant owes, below zero the tenant has paid ahead. */
  balanceToday?: Amount;
  onlinePaymentsEnabled?: boolean;
  nextPaymentDueDate?: Text;
  upcomingBalance?: Amount;
  depositBalance?: Amount;
  depositHoldingBalance?: Amount;
  isRecurringPaymentSetup?: boolean;
  effectiveRentRecurringPaymentConfig?: {
    amount?: Amount;
    monthlyBillingDay?: number | null;
    recurringPaymentBillingEnd?: Pick<DateTimeObject, 'year' | 'month' | 'day'> | null;
    isNeedToFixWalletPaymentOption?: boolean;
    isNeedToRetryPayment?: boolean;
  } | null;
  lastTransactions?: TenantTransaction[] | null;
  transactionsList?: TenantTransaction[] | null;
}

export interface TenantLeasePermissions {
  isEnableSecurityDepositOnTenantPortal?: boolean;
  isShowDepositHoldingBalanceToTenants?: boolean;
  isWalletEnabled?: boolean;
}

/** A lease of the tenant. */
export const LeaseForTenant = {
  baseUrl: 'Leases',
  detailsKey: 'lease-for-tenant-details',
} satisfies ListModel;

export const transactionsOf = ({ lastTransactions, transactionsList }: TenantLease) =>
  lastTransactions ?? transactionsList ?? [];

/** One row of a list of transactions. */
export interface TransactionEntry {
  transaction: TenantTransaction;
  date?: Text;
  details: string;
}

const charges = ['Charge', 'CustomCharge', 'DepositCharge'];
const payments = ['Payment', 'Refund', 'DepositPayment'];

const join = (...parts: (string | null | undefined | false)[]) => parts.filter(Boolean).join(' - ');
const author = ({ paymentAuthor }: TenantTransaction) => paymentAuthor && humpToSpace(paymentAuthor).trim();
const word = (group: string, value?: Text) => value && getText(`enums.${group}-${value}`);

/** What a charge is for, or how a payment was made. */
const reason = (one: TenantTransaction) =>
  ['CustomCharge', 'DepositCharge'].includes(one.transactionType) && one.customChargeCategoryName
    ? one.customChargeCategoryName
    : one.paymentMethod && join(word('paymentMethod', one.paymentMethod), author(one));

const newestFirst = (one: TenantTransaction, other: TenantTransaction) =>
  readDate(other.effectiveOn ?? other.timeStamp).valueOf() -
  readDate(one.effectiveOn ?? one.timeStamp).valueOf();

/** The newest payments, all charges, and what happened so far, each the newest first. */
export function groupTransactions(lease: TenantLease) {
  const sorted = [...transactionsOf(lease)].sort(newestFirst);
  const entries = (
    isShown: (one: TenantTransaction) => boolean,
    describe: (one: TenantTransaction) => string,
  ): TransactionEntry[] =>
    sorted.filter(isShown).map((transaction) => ({
      transaction,
      date: transaction.effectiveOn ?? transaction.timeStamp,
      details: describe(transaction),
    }));

  return {
    recentPayments: entries(
      (one) => payments.includes(one.transactionType),
      (one) => join(word('paymentMethod', one.paymentMethod), author(one)),
    )
      .slice(0, 5)
      .map((entry) => ({ ...entry, date: entry.transaction.timeStamp ?? entry.date })),
    recentCharges: entries(
      (one) => charges.includes(one.transactionType),
      (one) =>
        join(
          one.transactionType === 'Charge' && strings.enums['customInvoiceCategory-Rent'],
          word('spaceType', one.spaceType),
          one.spaceName,
          word('paymentType', one.paymentType),
          reason(one),
        ),
    ),
    history: entries(
      (one) =>
        !['Charge', 'WithholdDepositPayment'].includes(one.transactionType) && one.status !== 'Upcoming',
      (one) =>
        join(
          word('spaceType', one.spaceType),
          word('paymentType', one.paymentType),
          reason(one),
          one.transactionType === 'WithholdDepositCharge' && strings.leaseDetails.forTenant.withheldDeposit,
        ),
    ),
  };
}

/** The server's own word, which is English. */
const spaceName = (type: string) =>
  (strings.getLanguage() === 'en' ? null : word('spaceType', type)) ?? humpToSpace(type).trim();

/** "Apartment 101 with Parking P1, P2 and Storage unit S3". */
export function getFormattedSpaces({ spaces }: Pick<TenantLease, 'spaces'>) {
  const { with: withWord, and } = strings.leaseDetails.forTenant;
  const names = new Map<string, string[]>();
  for (const { spaceType, spaceName } of spaces ?? [])
    names.set(spaceType, [...(names.get(spaceType) ?? []), spaceName]);
  const [first = '', ...others] = [...names].map(
    ([type, ofType]) => `${spaceName(type)} ${ofType.join(', ')}`,
  );
  const last = others.pop();
  if (!last) return first;
  return `${first} ${withWord} ${others.length ? `${others.join(', ')} ${and} ` : ''}${last}`;
}
