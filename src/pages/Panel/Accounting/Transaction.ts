import type { ListModel, RowOf } from '#/network/ListModel';
import { transactionTexts } from './transactionTexts';

const properties = {
  transactionId: 'string',
  leaseAgreementId: 'int',
  leaseAgreementName: 'string?',
  transactionStatus: 'string?',
  buildings: 'StringValue[]',
  units: 'StringValue[]',
  parkings: 'StringValue[]',
  storages: 'StringValue[]',
  effectiveOn: 'string?',
  credit: 'float?',
  debit: 'float?',
  tenantName: 'string?',
  paymentMethod: 'string?',
  transactionType: 'string?',
  lastRefundLedgerEntryGeneratedId: 'string?',
  lastRefundLedgerEntryId: 'int?',
  lastRefundTransactionStatus: 'string?',
  linkedRefundsCount: 'int?',
} as const;

/** A charge, payment or discount of any lease. */
export type TransactionRow = RowOf<typeof properties>;

/** All transactions. The details, asked for without an id, are the summary of the list. */
export const Transaction = {
  baseUrl: 'Accounting/Transactions',
  detailsUrl: 'Accounting/Transactions/Statistics',
  filtersKey: 'transaction-filters',
  permissionsKey: 'transaction-permissions',
  detailsKey: 'transaction-details',
  useMetadata: true,
  modelKey: 'transaction.filter',
  schema: { name: 'Transaction', primaryKey: 'transactionId', properties },

  /** Cancelled ones show only to those who ask for them. */
  filter(rows, currentFilters) {
    const isAskedFor = currentFilters.some(
      ({ key, value }) => key === 'transactionStatus' && value?.includes?.('Cancelled'),
    );
    return isAskedFor
      ? rows
      : rows.filter(({ transactionStatus }) => !transactionTexts.isCancelled(transactionStatus));
  },

  ...transactionTexts,
} satisfies ListModel<TransactionRow> & Record<string, unknown>;
