import type Big from 'big.js';
import { decimal, sumOf } from '../money';
import type { CountedBill, Fee, LineItem } from './billForm';

export const amountOfItem = ({ quantity, price }: Pick<LineItem, 'quantity' | 'price'>) =>
  decimal(quantity).times(decimal(price));

export const subTotalOf = (items: LineItem[]) => sumOf(items.map(amountOfItem));

/** A percentage is one of the line items. */
export const amountOfFee = (fee: Fee, subTotal: Big) =>
  fee.isPercentage ? subTotal.times(decimal(fee.price)).div(100) : amountOfItem(fee);

/** All amounts of a bill. Only what is shown is rounded, and the total once, at its end. */
export function billTotals(
  bill: Pick<CountedBill, 'lineItems' | 'fees' | 'tax' | 'isTaxOverwritten' | 'taxAmounts'>,
) {
  const subTotal = subTotalOf(bill.lineItems);
  const fees = sumOf(bill.fees.map((fee) => amountOfFee(fee, subTotal)));
  const base = subTotal.plus(fees);
  const taxes = (bill.tax?.taxes ?? []).map((tax) => ({
    ...tax,
    amount: bill.isTaxOverwritten ? decimal(bill.taxAmounts[tax.id]) : base.times(tax.rate),
  }));
  return { subTotal, fees, base, taxes, total: base.plus(sumOf(taxes.map(({ amount }) => amount))) };
}
