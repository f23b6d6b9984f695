import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import { BoxedInput } from '#/components/inputs/BoxedInput';
import { signedKeyboard } from './signedKeyboard';
import { useAmountText } from './useAmountText';

export type MoneyInputProps = {
  value?: string | number | null;
  /** Receives the amount with two decimals, or "0", at every keystroke. */
  onValueChange?: (amount: string) => void;
  currency?: string;
  label?: string;
  error?: string | null;
  placeholder?: string;
  /** False: the field is grey and can be read only. */
  editable?: boolean;
  /** Shows a keyboard with a minus sign. */
  isAllowNegative?: boolean;
  setRef?: Ref<TextInputInstance>;
};

/** An amount of money after a box with its currency. */
export function MoneyInput({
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
      {...useAmountText(value, onValueChange)}
      ref={setRef}
      prefix={currency}
      boxWidth={60}
      keyboardType={isAllowNegative ? signedKeyboard : 'decimal-pad'}
    />
  );
}
