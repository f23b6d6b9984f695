import type { KeyboardTypeOptions } from 'react-native';
import { BoxedInput } from '#/components/inputs/BoxedInput';
import { cleanNumber } from './inputRules';
import { useAmountText } from './useAmountText';

export type NumberInputRowProps = {
  value?: string | number | null;
  /** Receives the number, with a decimal point, at every keystroke that leaves one. */
  onValueChange?: (text: string) => void;
  onBlur?: () => void;
  label?: string;
  error?: string | null;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
};

export function NumberInputRow({ value, onValueChange, onBlur, ...props }: NumberInputRowProps) {
  const number = useAmountText(value, onValueChange, { read: cleanNumber });
  return (
    <BoxedInput
      keyboardType="decimal-pad"
      {...props}
      {...number}
      onBlur={() => {
        number.onBlur();
        onBlur?.();
      }}
    />
  );
}
