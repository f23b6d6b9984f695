import { useState } from 'react';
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
  disable?: boolean;
};

const commasIn = (text: string) => text.split(',').length;

/** An amount of whole dollars. */
export function MoneyIntegerInput({ value, onValueChange, currency, disable, ...props }: Props) {
  const amount = Number(value) ? numberFormatter(value, 0) : '';
  // Stays in sight while one types, but doesn't count: "1,5" is one dollar, not fifteen.
  const [cents, setCents] = useState('');

  const change = (text: string) => {
    // The commas are the field's own as long as only digits come and go; they then stand at wrong places.
    const isOwn = !cents && /^[\d,]*$/.test(text) && commasIn(text) <= commasIn(amount);
    setCents((!isOwn && /(\.\d*|,\d{0,2})$/.exec(text)?.[0]) || '');
    onValueChange?.(
      isOwn ? Number(text.replaceAll(',', '')) : Math.abs(Math.trunc(Number(normalizeAmount(text)))),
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
      keyboardType="number-pad"
    />
  );
}
