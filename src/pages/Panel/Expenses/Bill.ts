import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  billStatus: 'string?',
  isShowCancelled: 'bool?',
  billingDate: 'date?',
  billSubStatus: 'string?',
  payorName: 'string?',
  payeeName: 'string?',
  dueDate: 'date?',
  totalAmount: 'float?',
  amountOwing: 'float?',
  buildingName: 'string?',
  unitName: 'string?',
  billNumber: 'string?',
  expensesCategoryName: 'string?',
  expensesSubCategoryName: 'string?',
  creatorName: 'string?',
  canMakePayment: 'bool?',
  descriptionBrief: 'string?',
  notAppliedPaymentAmount: 'float?',
  createdDay: 'date?',
  amountPaid: 'float?',
  issueId: 'int?',
  issueCategoryId: 'int?',
  issueCategoryName: 'string?',
  issueDescription: 'string?',
  issueGeneratedId: 'string?',
  billableType: 'string?',
  relatedBillNumber: 'string?',
  projectName: 'string?',
} as const;

export type BillRow = RowOf<typeof properties>;

/** What one party pays another for. */
export interface BillItem {
  itemName?: string;
  quantity?: number;
  price?: number;
  amount?: number;
}

export interface BillTax {
  taxName?: string;
  taxAmount?: number;
  /** A fraction: 0.05 is 5 %. */
  taxRate?: number;
}

/** A fee, or a discount when its amount is negative. */
export interface BillExtraItem {
  /** "Amount", or a percentage: "PercentageOfExpensesOnly", "PercentageOfSubTotal", "PercentageOfTimeOnly". */
  billExtraItemType?: string;
  description?: string;
  /** Of a percentage: the rate as a fraction. */
  quantity?: number;
  /** Of a percentage: what it is a part of. */
  price?: number;
  amount?: number;
}

export interface WorkedHours {
  taskName?: string;
  employeeName?: string;
  buildingName?: string;
  amount?: number;
  workedTimeInMinutes?: number;
  workedTimeInHours?: number;
  pricePerHour?: number;
}

/** A bill as its page reads it. */
export interface BillJson extends Partial<Omit<BillRow, 'id'>> {
  id: number;
  subTotalAmount?: number;
  billTaxInfoes?: BillTax[];
  /** Else it is made of worked hours and other bills. */
  isUseLineItems?: boolean;
  billItems?: BillItem[];
  billExtraItems?: BillExtraItem[];
  relatedTimeEntriesPerBuilding?: WorkedHours[];
  billTimeTrackingTimeEntriesAmount?: number;
  relatedExpenses?: (BillRow & { billId: number })[];
  expenseCategoryName?: string;
  expenseSubCategoryName?: string;
  billTags?: string[];
  description?: string;
  billReceiptImages?: { id: number; previewUrl: string }[];
  isQuickBill?: boolean;
  isBilled?: boolean;
  approvalStatusChangedByUserName?: string | null;
  approvalStatusChangedDate?: string | null;
}

export interface BillPermissions {
  canApproveAndDenyBill?: boolean;
  canCreateBill?: boolean;
  canEditBill?: boolean;
}

export const filter = FilterProperty.state;

/** The filters that a vendor's bills have too. */
export function baseBillFilters() {
  const texts = strings.bills.filters;
  // Their options hold what is expired and cancelled too.
  const queryParams = { isShowExpiredItem: true, isShowCancelledItem: true };
  return [
    filter('buildingName', texts.buildingName, 'LIST', null, null, true),
    { ...filter('billStatus', texts.status, 'ENUM', null, null, true), queryParams },
    filter('billingDate', texts.billingDate, 'DATE'),
    { ...filter('billSubStatus', texts.subStatus, 'LIST'), queryParams },
    filter('payorName', texts.billedTo, 'LIST', null, null, true),
    filter('dueDate', texts.dueDate, 'DATE'),
    filter('totalAmount', texts.totalAmount, 'NUMBER_RANGE'),
    filter('amountOwing', texts.amountOwing, 'NUMBER_RANGE'),
    filter('billNumber', texts.billNumber, 'LIST'),
    filter('createdDay', texts.createdDay, 'DATE'),
  ];
}

const part = (name: string, items?: unknown[]) => (items?.length ? name : `NO${name}`);

/** What owners, the company and condo associations owe for the buildings. */
export const Bill = {
  baseUrl: 'bills',
  urlSuffix: null,
  filtersKey: 'expenses-bills-filters',
  permissionsKey: 'expenses-bills-permissions',
  detailsKey: 'expenses-bill-details',
  listParams: { isShowCancelledItem: true, isShowExpiredItem: true },
  modelKey: 'bills.filters',
  schema: { name: 'Bill', primaryKey: 'id', properties },
  searchParams: [
    'billStatus',
    'billingDate',
    'billSubStatus',
    'payorName',
    'payeeName',
    'dueDate',
    'totalAmount',
    'amountOwing',
    'buildingName',
    'billNumber',
    'expensesCategoryName',
    'expensesSubCategoryName',
    'creatorName',
    'descriptionBrief',
    'createdDay',
  ],

  getFilterProperties() {
    const texts = strings.bills.filters;
    return [
      filter('isShowCancelled', texts.isShowCancelled, 'BOOL'),
      ...baseBillFilters(),
      filter('issueGeneratedId', texts.relatedTicket, 'LIST'),
      filter('payeeName', texts.paidTo, 'LIST', null, null, true),
      filter('expenseCategoryName', texts.expenseCategoryName, 'LIST'),
      filter('creatorName', texts.creatorName, 'LIST'),
    ];
  },

  /** Each bill has the tabs that it has something for. */
  getDetailsRoute(bill: BillJson) {
    const { relatedTimeEntriesPerBuilding: hours, relatedExpenses }: Partial<BillJson> = bill.isUseLineItems
      ? {}
      : bill;
    const parts = [
      part('WorkedHours', hours),
      part('RelatedExpense', relatedExpenses),
      part('AdditionalFees', bill.billExtraItems),
    ];
    return {
      route: `Detail_${parts.join('_')}_BillPayments`,
      params: { id: bill.id, billNumber: bill.billNumber },
    };
  },
} satisfies ListModel<BillRow>;
