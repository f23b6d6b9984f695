import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import { Bill, filter } from './Bill';

const properties = {
  id: 'int',
  billStatus: 'string?',
  billSubStatus: 'string?',
  billingDate: 'string?',
  dueDate: 'string?',
  expenseType: 'string?',
  billableType: 'string?',
  payorNameToPayeeName: 'string?',
  timeTrackingProjectName: 'string?',
  totalAmount: 'float?',
  amountOwing: 'float?',
  relatedBillNumber: 'string?',
  expenseCategoryName: 'string?',
  issueGeneratedId: 'string?',
  buildingName: 'string?',
  creatorName: 'string?',
  tags: 'string?',
  unitName: 'string?',
  payorName: 'string?',
  payeeName: 'string?',
  expenseSubCategoryName: 'string?',
  notAppliedPaymentAmount: 'float?',
  canMakePayment: 'bool?',
  issueId: 'int?',
  issueCategoryName: 'string?',
  issueCategoryId: 'int?',
  issueDescription: 'string?',
  billNumber: 'string?',
} as const;

export type ExpenseRow = RowOf<typeof properties>;

/** Bills that an owner has got, and expenses that are still to be billed. */
export type ExpenseKind = 'Bills' | 'UnBilledNonProjectExpense' | 'UnBilledProjectExpense';

const permissionKeys: Record<ExpenseKind, string> = {
  Bills: 'permission-expense-bills',
  UnBilledNonProjectExpense: 'permission-UnBilledNonProjectExpense',
  UnBilledProjectExpense: 'permission-UnBilledProjectExpense',
};

/** One of the expense lists of an owner. */
export const expensesOf = (stakeholderId: number, kind: ExpenseKind): ListModel<ExpenseRow> => ({
  baseUrl: `Stakeholders/${stakeholderId}/${kind}`,
  filtersKey: 'bill-expense-filters',
  permissionsKey: permissionKeys[kind],
  schema: { name: 'Expenses', primaryKey: 'id', properties },
  searchParams: ['buildingName', 'payeeName'],
  opens: Bill,

  getFilterProperties() {
    const texts = strings.billExpenses.filters;
    return [
      filter('buildingName', texts.buildingName, 'LIST', null, null, true),
      filter('billStatus', texts.billStatus, 'LIST', null, null, true),
      filter('payeeName', texts.payeeName, 'LIST', null, null, true),
      filter('timeTrackingProjectName', texts.projectName, 'LIST', null, null, true),
      filter('billSubStatus', texts.billSubStatus, 'LIST'),
      filter('billingDate', texts.billingDate, 'DATE'),
      filter('dueDate', texts.dueDate, 'DATE'),
      filter('billableType', texts.billableType, 'LIST'),
      filter('totalAmount', texts.totalAmount, 'NUMBER_RANGE'),
      filter('tags', texts.tags, 'LIST'),
    ];
  },
});
