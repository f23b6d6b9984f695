import { getText } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import { Lease } from '#/pages/Panel/Lease/Lease';
import { Balance } from './Balance';

const balance = {
  leaseAgreementId: 'int',
  leaseAgreementName: 'string?',
  leaseAgreementStatus: 'string?',
  leaseAgreementSubStatus: 'string?',
  moveInDate: 'date?',
  moveOutDate: 'date?',
  storages: 'StringValue[]',
  buildingOwnerNames: 'StringValue[]',
  buildingOwnerTypes: 'StringValue[]',
  buildings: 'StringValue[]',
  parkings: 'StringValue[]',
  units: 'StringValue[]',
  tenants: 'StringValue[]',
  depositHoldingToday: 'float?',
  // The server's own spelling.
  depositOutsandingToday: 'float?',
  depositStatus: 'string?',
  start: 'date?',
  end: 'date?',
} as const;

/** What is held and still owed as the deposit of one lease. */
export type DepositBalanceRow = RowOf<typeof balance>;

/** The deposits of all leases. The details, asked for without an id, are the summary of the list. */
export const SecurityDepositBalance = {
  baseUrl: 'Accounting/Deposits',
  detailsUrl: 'accounting/deposits/statistics',
  filtersKey: 'deposit-filters',
  permissionsKey: 'deposit-permissions',
  detailsKey: 'deposit-details',
  useMetadata: true,
  modelKey: 'securityDeposit.balance.filters',
  schema: { name: 'DepositBalance', primaryKey: 'leaseAgreementId', properties: balance },
  opens: Lease,
  textForDepositStatus: Balance.textForBalanceStatus,
  textForLeaseStatus: Balance.textForLeaseStatus,
} satisfies ListModel<DepositBalanceRow> & Record<string, unknown>;

const transaction = {
  leaseAgreementId: 'int',
  leaseAgreementName: 'string?',
  leaseAgreementLedgerEntryId: 'int',
  storages: 'StringValue[]',
  buildingOwnerNames: 'StringValue[]',
  buildingOwnerTypes: 'StringValue[]',
  buildings: 'StringValue[]',
  parkings: 'StringValue[]',
  units: 'StringValue[]',
  tenants: 'StringValue[]',
  credit: 'float?',
  customChargeCategoryName: 'string?',
  debit: 'float?',
  depositTransactionType: 'string?',
  effectiveOn: 'string',
  employeeName: 'string?',
  enteredBy: 'string?',
  enteredOn: 'string',
  paymentMethod: 'string?',
  paymentType: 'string?',
  referenceLedgerEntryGeneratedId: 'string?',
  referenceLedgerEntryId: 'float?',
  tenantName: 'string?',
  transactionId: 'string?',
  transactionStatus: 'string?',
  lastRefundLedgerEntryId: 'int?',
  lastRefundLedgerEntryGeneratedId: 'string?',
  lastRefundTransactionStatus: 'string?',
  linkedRefundsCount: 'int?',
} as const;

/** A charge, payment, refund or withholding of a deposit. */
export type DepositTransactionRow = RowOf<typeof transaction>;

const statusColors: Record<string, string> = {
  Pending: 'blue',
  Applied: 'green',
  Upcoming: 'blue',
  Cancelled: 'blue',
  Failed: 'red',
};
const typeColors: Record<string, string> = {
  DepositCharge: 'orange',
  DepositPayment: 'grey',
  RefundDepositCharge: 'purple',
  RefundDepositPayment: 'geekblue',
  WithholdDepositCharge: 'blue',
  WithholdDepositPayment: 'green',
};

/** A tag's text and colour; a value that is not known gives no tag. */
const tagOf = (colors: Record<string, string>, texts: string) => (value?: string | null) => ({
  text: colors[value ?? ''] ? getText(`filterValues.${texts}.${value}`) : '',
  tagColor: colors[value ?? ''] ?? '',
});

export const SecurityDepositTransaction = {
  baseUrl: 'Accounting/DepositTransactions',
  detailsUrl: 'accounting/deposits/statistics',
  filtersKey: 'deposit-transaction-filters',
  permissionsKey: 'deposit-transaction-permissions',
  detailsKey: 'deposit-transaction-details',
  useMetadata: true,
  modelKey: 'securityDeposit.transaction.filters',
  schema: {
    name: 'SecurityDepositTransaction',
    primaryKey: 'leaseAgreementLedgerEntryId',
    properties: transaction,
  },
  opens: Lease,
  openedBy: 'leaseAgreementId',
  textAndColorForDepositStatus: tagOf(statusColors, 'transactionStatus'),
  textAndColorForTransactionType: tagOf(typeColors, 'depositTransactionType'),
} satisfies ListModel<DepositTransactionRow> & Record<string, unknown>;

/** An entry of one lease's deposit list. */
export type LeaseDeposit = Partial<Omit<DepositTransactionRow, 'linkedRefundsCount'>> & {
  status?: string | null;
  transactionType?: string | null;
  referenceTransactionId?: string | null;
  linkedRefundsCount?: number | string | null;
};

/** The deposits of single leases, by the lease's id. */
export const LeaseDeposits: ListModel = {
  baseUrl: 'Leases',
  urlSuffix: 'LedgerEntries/Deposits?page=1&pageSize=1000&sortOrder=descend',
  detailsKey: 'lease-deposits',
};
