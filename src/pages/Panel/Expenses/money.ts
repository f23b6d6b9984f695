import Big from 'big.js';
import { toCurrencyWithDollar } from '#/core/formats';

export type Amount = Big | string | number | null | undefined;

/** An exact number, so that 3 x 1.1 is 3.3. What can't be read as one counts as 0. */
export function decimal(value: Amount) {
  try {
    return new Big(value || 0);
  } catch {
    return new Big(0);
  }
}

export const sumOf = (amounts: Amount[]) =>
  amounts.reduce<Big>((sum, amount) => sum.plus(decimal(amount)), new Big(0));

/** "$ 4.73", rounded to the cent. */
export const toMoney = (value: Amount) => toCurrencyWithDollar(decimal(value).toFixed(2));

/** A fraction as a percentage: "5.00000%". */
export const toRate = (rate: Amount, decimals = 5) => `${decimal(rate).times(100).toFixed(decimals)}%`;

/** Hours as whole minutes. */
export const toMinutes = (hours: Amount) => decimal(hours).times(60).round().toNumber();
