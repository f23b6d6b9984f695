import type { KeyboardTypeOptions } from 'react-native';
import { BoxedInput } from './BoxedInput';
import { readsAsNumber } from './inputRules';

export type NumberInputRowProps = {
  value?: string | number | null;
  /** Receives the text at every keystroke that leaves a number. */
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
      onChangeText={(text) => readsAsNumber(text) && onValueChange?.(text)}
    />
  );
}
