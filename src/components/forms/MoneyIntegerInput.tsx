import { useState } from 'react';
import { Colors } from '#/components/theme/Colors';
import { numberFormatter } from '#/core/formats';
import { BoxedInput } from './BoxedInput';
import { normalizeAmount } from './inputRules';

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
  const amount = Number(value) ? numberFormatter(value, 0) : '';
  // Stays in sight while one types, but doesn't count: "1,5" is one dollar, not fifteen.
  const [cents, setCents] = useState('');

  const change = (text: string) => {
    const added = text.startsWith(amount) ? text.slice(amount.length) : '';
    const hasCents = /^[.,]/.test(added);
    setCents(hasCents ? added : '');
    if (hasCents) return;
    // A pasted amount may have cents; in a typed one the commas are the field's own.
    onValueChange?.(
      Number(amount ? text.replace(/\D/g, '') : Math.abs(Math.trunc(Number(normalizeAmount(text))))),
    );
  };

  return (
    <BoxedInput
      {...props}
      value={amount + cents}
      onChangeText={change}
      onBlur={() => setCents('')}
      editable={!disable}
      prefix={currency}
      boxWidth={60}
      backgroundColor={disable ? Colors.MONO_5 : undefined}
      keyboardType="number-pad"
    />
  );
}
