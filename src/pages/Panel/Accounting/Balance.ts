import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import { Lease } from '#/pages/Panel/Lease/Lease';

const properties = {
  leaseAgreementId: 'int',
  leaseAgreementName: 'string?',
  leaseAgreementStatus: 'string?',
  leaseAgreementSubStatus: 'string?',
  start: 'date?',
  end: 'date?',
  moveInDate: 'date?',
  moveOutDate: 'date?',
  balanceStatus: 'string?',
  balanceToday: 'float?',
  buildings: 'StringValue[]',
  units: 'StringValue[]',
  parkings: 'StringValue[]',
  storages: 'StringValue[]',
  receivedMonthToDate: 'float?',
  tenants: 'StringValue[]',
} as const;

/** What one lease owes. */
export type BalanceRow = RowOf<typeof properties>;

type Value = string | null | undefined;

/** The balances of all leases. The details, asked for without an id, are the summary of the list. */
export const Balance = {
  baseUrl: 'Accounting/Balances',
  detailsUrl: 'Accounting/Balances/Action/GetDashboard',
  detailsMethod: 'POST',
  filtersKey: 'balance-filters',
  permissionsKey: 'balance-permissions',
  detailsKey: 'balance-details',
  useMetadata: true,
  modelKey: 'balance.filter',
  schema: { name: 'Balance', primaryKey: 'leaseAgreementId', properties },
  opens: Lease,

  textForBalanceStatus(status: Value) {
    const { outstanding, credit, notApplicable } = strings.balance.row;
    const texts: Record<string, string> = {
      Outstanding: outstanding,
      Credit: credit,
      NotApplicable: notApplicable,
    };
    return texts[status ?? ''] ?? null;
  },

  /** Such as "Active, Pending renewal"; a sub-status of "None" says nothing. */
  textForLeaseStatus: (status: Value, subStatus: Value) =>
    [Lease.textForStatus(status), subStatus !== 'None' && Lease.subTextForStatus(subStatus)]
      .filter(Boolean)
      .join(', '),
} satisfies ListModel<BalanceRow> & Record<string, unknown>;
