import type { Dayjs } from '#/core/dates';
import { noonOf } from '#/core/dates';
import { momentToDateTimeObject } from '#/core/formats';
import { decimal } from '../money';
import type { CountedBill, Fee } from './billForm';
import { CUSTOM_DAYS } from './billForm';
import { amountOfFee, amountOfItem, billTotals, subTotalOf } from './billMoney';

/** A day for the server, which reads it in both ways. */
const dayFields = (name: string, day: Dayjs | null) =>
  day && { [name]: noonOf(day), [`${name}Dto`]: momentToDateTimeObject(day) };

function payorOf({ payor, isCondo, isCondoOwner }: CountedBill) {
  if (!isCondo) return payor;
  return isCondoOwner ? 'CondoOwner' : 'CondoAssociation';
}

/** In the shape that the bill's own page gets them back in. */
function extraItems({ fees, lineItems }: CountedBill) {
  const subTotal = subTotalOf(lineItems);
  return fees.map((fee: Fee) => ({
    description: fee.description,
    amount: Number(amountOfFee(fee, subTotal).toFixed(2)),
    ...(fee.isPercentage
      ? {
          billExtraItemType: 'PercentageOfSubTotal',
          quantity: decimal(fee.price).div(100).toNumber(),
          price: subTotal.toNumber(),
        }
      : {
          billExtraItemType: 'Amount',
          quantity: decimal(fee.quantity).toNumber(),
          price: decimal(fee.price).toNumber(),
        }),
  }));
}

/** A group without amounts of its own is worked out by the server. */
function taxInfos(bill: CountedBill) {
  if (bill.tax?.groupId && !bill.isTaxOverwritten) return [];
  return billTotals(bill).taxes.map(({ id, name, rate, amount }) => ({
    taxInfoId: id,
    taxName: name,
    taxRate: rate,
    taxAmount: bill.isTaxOverwritten ? amount.toNumber() : 0,
  }));
}

/** The request that creates a bill; `receiptIds` name the files that were uploaded before. */
export const createBillBody = (bill: CountedBill, receiptIds: number[]) => ({
  payorType: payorOf(bill),
  payeeType: bill.payee,
  payeeReferenceId: bill.vendorId ?? 0,
  buildingId: bill.buildingId,
  unitId: bill.unitId,
  billNumber: bill.billNumber || null,
  isBillNumberAutoGenerate: !bill.billNumber,
  ...dayFields('billingDate', bill.billingDate),
  isSetDueDate: bill.hasDueDate,
  duePeriod: bill.dueDays === CUSTOM_DAYS ? Number(bill.customDays) : bill.dueDays,
  isUseLineItems: true,
  billItems: bill.lineItems.map((item) => ({
    id: item.id,
    itemName: item.itemName,
    quantity: decimal(item.quantity).toNumber(),
    price: decimal(item.price).toNumber(),
    amount: amountOfItem(item).toNumber(),
  })),
  billExtraItems: extraItems(bill),
  isTaxOverWritten: bill.isTaxOverwritten,
  taxGroupId: bill.tax?.groupId ?? null,
  billTaxInfoes: taxInfos(bill),
  expenseCategoryId: bill.categoryId,
  expenseSubCategoryId: bill.subCategoryId,
  description: bill.description || null,
  isMarkAsPaid: bill.isPaid,
  billPayments: bill.isPaid
    ? [
        {
          paymentMethod: bill.paymentMethod,
          ...dayFields('datePaid', bill.paymentDate),
          chequeNumber: bill.chequeNumber,
        },
      ]
    : [],
  tempImagesId: receiptIds,
  projectId: bill.projectId,
  billableType: bill.isBillableToOwner ? 'BillableToOwner' : 'NonBillable',
  issueId: bill.ticket?.id,
  billTags: bill.tags,
});
