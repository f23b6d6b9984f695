import { readDate } from '#/core/dates';
import { createBillBody } from './billBody';
import type { BillChoices, BillForm, LineItem, TaxChoice } from './billForm';
import { countedBill, newBill } from './billForm';
import { billTotals } from './billMoney';
import { missingIn } from './billRules';

const item = (quantity: string, price: string): LineItem => ({
  id: price,
  itemName: 'Pipe',
  quantity,
  price,
});
const gst = { id: 1, name: 'GST', rate: 0.05 };
const qst = { id: 2, name: 'QST', rate: 0.09975 };
const single: TaxChoice = { id: 1, name: 'GST', groupId: null, taxes: [gst] };
const group: TaxChoice = { id: 'G-7', name: 'Both', groupId: 7, taxes: [gst, qst] };
const fee = { id: 'f', description: 'Fee', isPercentage: true, quantity: '', price: '10' };

const choices: BillChoices = {
  buildings: [
    { id: 3, name: 'Condo', isCondo: true },
    { id: 4, name: 'House' },
  ],
  units: [{ id: 31, name: '101' }],
  taxes: [single, group],
  options: {
    availableExpenseCategories: [
      { id: 1, expenseCategoryName: 'A', expenseSubCategories: [{ id: 10, expenseSubCategoryName: 'a' }] },
    ],
    availableProjects: [{ id: 9, projectName: 'P', projectBuildings: [{ id: 4 }] }],
  },
};
const count = (changes: Partial<BillForm>, offered = choices) =>
  countedBill({ ...newBill(null, null), ...changes }, offered);
const toOwner = { payor: 'Owner', buildingId: 3 } as const;
const toCompany = { ...toOwner, payee: 'PropertyManagement' } as const;

test.each<[string, Partial<BillForm>, string]>([
  ['half a cent goes up', { lineItems: [item('1', '4.50')], tax: single }, '4.73'],
  ['a group adds up unrounded', { lineItems: [item('1', '200')], tax: group }, '229.95'],
  [
    'fees are taxed',
    { ...toCompany, lineItems: [item('2', '100')], hasFees: true, fees: [fee], tax: single },
    '231.00',
  ],
  ['a vendor charges no fees', { lineItems: [item('2', '100')], hasFees: true, fees: [fee] }, '200.00'],
  [
    'taxes as the receipt has them',
    {
      lineItems: [item('1', '200')],
      tax: group,
      isTaxOverwritten: true,
      taxAmounts: { 1: '10.50', 2: '20.00' },
    },
    '230.50',
  ],
])('total: %s', (_, changes, total) => {
  expect(billTotals(count(changes)).total.toFixed(2)).toBe(total);
});

test.each<[string, Partial<BillForm>, object]>([
  ['the association pays for a condominium', toOwner, { payorType: 'CondoAssociation', payeeType: 'Vendor' }],
  [
    'one of its owners pays the association',
    { ...toOwner, isCondoOwner: true, payee: 'CondoAssociation' },
    { payorType: 'CondoOwner', payeeType: 'CondoAssociation' },
  ],
  [
    'what was answered for a condominium is not sent for the company',
    { buildingId: 3, isCondoOwner: true, payee: 'CondoAssociation' },
    { payorType: 'PropertyManagement', payeeType: 'Vendor' },
  ],
  [
    'a building that is not offered takes its space along, but not the ticket',
    { buildingId: 5, unitId: 31, ticket: { id: 401, locationBuildingId: 5 } },
    { buildingId: null, unitId: null, issueId: 401 },
  ],
  ['a project of another building', { buildingId: 3, projectId: 9 }, { projectId: null }],
  ['a vendor that is not paid', { ...toCompany, vendorId: 81 }, { payeeReferenceId: 0 }],
  ['a group without own amounts', { tax: group }, { taxGroupId: 7, billTaxInfoes: [] }],
  [
    'fees in the shape of the page',
    { ...toCompany, lineItems: [item('2', '100')], hasFees: true, fees: [fee] },
    {
      billExtraItems: [{ billExtraItemType: 'PercentageOfSubTotal', quantity: 0.1, price: 200, amount: 20 }],
    },
  ],
])('request: %s', (_, changes, body) => {
  expect(createBillBody(count(changes), [])).toMatchObject(body);
});

test('options on their way take nothing away', () => {
  const chosen = { buildingId: 5, unitId: 31, projectId: 9, tax: single };
  expect(count(chosen, {})).toMatchObject(chosen);
});

test('only fields that show can be missing', () => {
  const whole: Partial<BillForm> = {
    vendorId: 81,
    billingDate: readDate('2026-12-01'),
    categoryId: 1,
    subCategoryId: 10,
    lineItems: [item('1', '1')],
  };
  const missing = (changes: Partial<BillForm>) => Object.keys(missingIn(count({ ...whole, ...changes })));
  expect(missing({})).toEqual([]);
  expect(missing({ ...toOwner, isCondoOwner: true })).toEqual(['unitId']);
  expect(missing({ isPaid: true, paymentMethod: 'Check' })).toEqual(['paymentDate', 'chequeNumber']);
  expect(missing({ hasDueDate: true, dueDays: -1, lineItems: [] })).toEqual(['customDays', 'lineItems']);
});
