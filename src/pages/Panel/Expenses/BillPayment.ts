import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import { filter } from './Bill';

const properties = {
  id: 'int',
  payorName: 'string?',
  payeeName: 'string?',
  billPaymentStatus: 'string?',
  billPaymentName: 'string?',
  building: 'string?',
  datePaid: 'date?',
  expenseCategoryName: 'string?',
  expenseSubCategoryName: 'string?',
  paymentMethod: 'string?',
  totalAmount: 'float?',
  chequeNumber: 'string?',
  billNumber: 'string?',
  billId: 'int?',
  internalNotes: 'string?',
  isShowCancelled: 'bool?',
} as const;

export type BillPaymentRow = RowOf<typeof properties>;

export interface BillPaymentEvent {
  event: string;
  eventTime?: string;
  userName?: string;
  additionalData?: {
    TotalAmount?: number;
    PaymentMethod?: string;
    ChequeNumber?: string;
    DatePaid?: string;
    InternalNotes?: string;
  } | null;
}

/** A payment as its page reads it. */
export interface BillPaymentJson extends Partial<Omit<BillPaymentRow, 'id'>> {
  id: number;
  buildingName?: string | null;
  billPaymentHistories?: BillPaymentEvent[];
}

/** The payments of all bills. */
export const BillPayment = {
  baseUrl: 'Bills/Payments',
  filtersKey: 'bill-payment-filters',
  permissionsKey: 'bill-payment-permissions',
  detailsKey: 'bill-payment-details',
  listParams: { isShowCancelledItem: true, isShowExpiredItem: true },
  schema: { name: 'BillPayment', primaryKey: 'id', properties },
  searchParams: [
    'billPaymentStatus',
    'billPaymentName',
    'datePaid',
    'totalAmount',
    'payorName',
    'payeeName',
    'building',
    'expenseCategoryName',
  ],

  getFilterProperties() {
    const texts = strings.billPayments.filters;
    return [
      filter('billPaymentStatus', texts.billPaymentStatus, 'LIST'),
      filter('isShowCancelled', strings.bills.filters.isShowCancelled, 'BOOL'),
      filter('datePaid', texts.datePaid, 'DATE'),
      filter('totalAmount', texts.totalAmount, 'NUMBER_RANGE'),
      filter('building', texts.building, 'LIST', null, null, true),
      filter('payorName', texts.payorName, 'LIST', null, null, true),
      filter('payeeName', texts.payeeName, 'LIST', null, null, true),
      filter('expenseCategoryName', texts.expenseCategoryName, 'LIST'),
      filter('expenseSubCategoryName', texts.expenseSubCategoryName, 'LIST'),
      filter('paymentMethod', texts.paymentMethod, 'LIST'),
      filter('chequeNumber', texts.chequeNumber, 'LIST'),
      filter('billNumber', texts.billNumber, 'LIST'),
    ];
  },

  getDetailsRoute: ({ id, billPaymentName }: BillPaymentJson) => ({
    route: 'ExpensesBillsPaymentsDetail',
    params: { id, billPaymentName },
  }),
} satisfies ListModel<BillPaymentRow>;

/** The payments of one bill. */
export const paymentsOf = (billId: number): ListModel<BillPaymentRow> => ({
  ...BillPayment,
  baseUrl: `Bills/${billId}/Payments`,
  opens: BillPayment,
});
