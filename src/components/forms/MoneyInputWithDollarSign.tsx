import { BoxedInput } from './BoxedInput';
import type { MoneyInputProps } from './MoneyInput';
import { signedKeyboard } from './signedKeyboard';
import { useAmountText } from './useAmountText';

type Props = Omit<MoneyInputProps, 'currency'> & { onBlur?: () => void };

/** An amount of money with the "$" inside its text. */
export function MoneyInputWithDollarSign({
  value,
  onValueChange,
  onBlur,
  isAllowNegative,
  setRef,
  ...props
}: Props) {
  const amount = useAmountText(value, onValueChange);
  return (
    <BoxedInput
      {...props}
      ref={setRef}
      value={amount.value && `$${amount.value}`}
      onChangeText={(text) => amount.onChangeText(text.replace('$', ''))}
      onBlur={() => {
        amount.onBlur();
        onBlur?.();
      }}
      keyboardType={isAllowNegative ? signedKeyboard : 'decimal-pad'}
    />
  );
}
