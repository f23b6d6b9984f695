import { BoxedInput } from '#/components/inputs/BoxedInput';
import { useFormattedText } from '#/components/inputs/useFormattedText';
import type { MoneyInputProps } from './MoneyInput';
import { signedKeyboard } from './signedKeyboard';
import { useAmountText } from './useAmountText';

type Props = Omit<MoneyInputProps, 'currency'> & { onBlur?: () => void };

const withoutSign = (text: string) => text.replace('$', '');
const format = (text: string) => text && `$${withoutSign(text)}`;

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
  const text = useFormattedText(format(amount.value), format, (typed) =>
    amount.onChangeText(withoutSign(typed)),
  );
  return (
    <BoxedInput
      {...props}
      {...text}
      ref={setRef}
      onBlur={() => {
        text.onBlur();
        amount.onBlur();
        onBlur?.();
      }}
      keyboardType={isAllowNegative ? signedKeyboard : 'decimal-pad'}
    />
  );
}
