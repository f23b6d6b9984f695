import { strings } from '#/core/texts/strings';
import type { Errors } from '#/frame/useForm';
import type { BillForm, CountedBill } from './billForm';
import { CUSTOM_DAYS } from './billForm';

/** What is still missing before a bill can be sent. */
export function missingIn(bill: CountedBill): Errors<BillForm> {
  const { fieldRequired } = strings.errors;
  const isMissing: Partial<Record<keyof BillForm, boolean>> = {
    buildingId: bill.payor === 'Owner' && !bill.buildingId,
    unitId: bill.isCondoOwner && !bill.unitId,
    vendorId: bill.payee === 'Vendor' && !bill.vendorId,
    billingDate: !bill.billingDate,
    customDays: bill.dueDays === CUSTOM_DAYS && !bill.customDays,
    categoryId: !bill.categoryId,
    subCategoryId: !bill.subCategoryId,
    paymentMethod: bill.isPaid && !bill.paymentMethod,
    paymentDate: bill.isPaid && !bill.paymentDate,
    chequeNumber: bill.paymentMethod === 'Check' && !bill.chequeNumber,
  };
  const errors: Errors<BillForm> = {};
  for (const [field, missing] of Object.entries(isMissing)) {
    if (missing) errors[field as keyof BillForm] = fieldRequired;
  }
  if (!bill.lineItems.length) errors.lineItems = strings.billCreate.lineItem.needOneItem;
  return errors;
}
