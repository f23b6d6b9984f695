import { BoxedInput } from '#/components/forms/BoxedInput';
import type { MoneyInputProps } from '#/components/forms/MoneyInput';
import { useAmountText } from '#/components/forms/useAmountText';
import { Colors } from '#/components/theme/Colors';

type Props = Omit<MoneyInputProps, 'currency'> & { onBlur?: () => void };

/** An amount of money with the "$" inside its text. */
export function MoneyInputWithDollarSign({
  value,
  onValueChange,
  onBlur,
  disable,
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
      backgroundColor={disable ? Colors.MONO_5 : undefined}
      keyboardType={isAllowNegative ? 'numbers-and-punctuation' : 'decimal-pad'}
    />
  );
}
