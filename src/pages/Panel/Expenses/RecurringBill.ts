import type { ListModel, RowOf } from '#/network/ListModel';
import type { BillItem, BillTax } from './Bill';

const properties = {
  id: 'int',
  billAmount: 'float?',
  createDay: 'date?',
  description: 'string?',
  duration: 'int?',
  endDate: 'date?',
  frequency: 'string?',
  payee: 'string?',
  payor: 'string?',
  startDate: 'date?',
  nextDueDate: 'date?',
  status: 'string?',
  isShowCancelled: 'bool?',
} as const;

export type RecurringBillRow = RowOf<typeof properties>;

/** A recurring bill as its page reads it. */
export interface RecurringBillJson {
  billNumber?: string;
  recurringBillStatus?: string;
  startDate?: string;
  endDate?: string | null;
  frequency?: string;
  payorName?: string;
  payeeName?: string;
  buildingName?: string;
  subTotal?: number;
  taxInfoList?: BillTax[];
  isUseLineItems?: boolean;
  lineItemList?: BillItem[];
  /** HTML. */
  internalNotes?: string | null;
}

/** The bills that the server makes anew in each period. */
export const RecurringBill = {
  baseUrl: 'Bills/RecurringBills',
  urlSuffix: null,
  filtersKey: 'expenses-recurring-bills-filters',
  permissionsKey: 'expenses-recurring-bills-permissions',
  detailsKey: 'expenses-recurring-bill-details',
  listParams: { isShowCancelledItem: true, isShowExpiredItem: true },
  useMetadata: true,
  modelKey: 'recurringBills.filters',
  schema: { name: 'RecurringBill', primaryKey: 'id', properties },
  getDetailsRoute: () => ({ route: 'ExpensesRecurringBillsDetail' }),
} satisfies ListModel<RecurringBillRow>;
