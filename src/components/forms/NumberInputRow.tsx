import type { KeyboardTypeOptions } from 'react-native';
import { BoxedInput } from './BoxedInput';
import { cleanNumber } from './inputRules';

export type NumberInputRowProps = {
  value?: string | number | null;
  /** Receives the text, with a decimal point, at every keystroke that leaves a number. */
  onValueChange?: (text: string) => void;
  onBlur?: () => void;
  label?: string;
  error?: string | null;
  placeholder?: string;
  borderColor?: string;
  keyboardType?: KeyboardTypeOptions;
};

export function NumberInputRow({ value, onValueChange, ...props }: NumberInputRowProps) {
  return (
    <BoxedInput
      keyboardType="decimal-pad"
      {...props}
      value={String(value ?? '')}
      onChangeText={(text) => {
        const clean = cleanNumber(text);
        if (clean !== null) onValueChange?.(clean);
      }}
    />
  );
}
