import { BoxedInput } from '#/components/inputs/BoxedInput';
import type { MoneyInputProps } from './MoneyInput';
import { signedKeyboard } from './signedKeyboard';
import { useAmountText } from './useAmountText';

/** In plain form, 12.50 as "12.5"; empty while there is no amount. */
const toPlainNumber = (value: MoneyInputProps['value']) =>
  value === undefined || Number.isNaN(Number(value)) ? '' : String(Number(value));

/** An amount of money before a box with its currency, which may be a longer text. */
export function MoneyInputDollarSignSuffix({
  value,
  onValueChange,
  currency,
  isAllowNegative,
  setRef,
  ...props
}: MoneyInputProps) {
  return (
    <BoxedInput
      {...props}
      {...useAmountText(value, onValueChange, { toText: toPlainNumber })}
      ref={setRef}
      suffix={currency}
      keyboardType={isAllowNegative ? signedKeyboard : 'decimal-pad'}
    />
  );
}
