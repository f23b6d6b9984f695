import { Colors } from '#/components/theme/Colors';
import { numberFormatter } from '#/core/formats';
import { BoxedInput } from './BoxedInput';

type Props = {
  value?: number | string | null;
  /** Receives the whole number at every change, 0 for an empty field. */
  onValueChange?: (amount: number) => void;
  currency?: string;
  label?: string;
  error?: string | null;
  placeholder?: string;
  borderColor?: string;
  disable?: boolean;
};

/** An amount of whole dollars. */
export function MoneyIntegerInput({ value, onValueChange, currency, disable, ...props }: Props) {
  return (
    <BoxedInput
      {...props}
      value={Number(value) ? numberFormatter(value, 0) : ''}
      onChangeText={(text) => onValueChange?.(Number(text.replace(/\D/g, '')))}
      editable={!disable}
      prefix={currency}
      boxWidth={60}
      backgroundColor={disable ? Colors.MONO_5 : undefined}
      keyboardType="number-pad"
    />
  );
}
