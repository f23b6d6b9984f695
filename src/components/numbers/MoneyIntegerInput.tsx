import { useState } from 'react';
import { BoxedInput } from '#/components/inputs/BoxedInput';
import { useFormattedText } from '#/components/inputs/useFormattedText';
import { numberFormatter } from '#/core/formats';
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

const toText = (amount: Props['value']) => (Number(amount) ? numberFormatter(amount, 0) : '');
const withoutCommas = (text: string) => text.replaceAll(',', '');
const commasIn = (text: string) => text.length - withoutCommas(text).length;

/** An amount of whole dollars. */
export function MoneyIntegerInput({ value, onValueChange, currency, disable, ...props }: Props) {
  // Stays in sight while one types, but doesn't count: "1,5" is one dollar, not fifteen.
  const [cents, setCents] = useState('');

  const change = (text: string) => {
    // The commas are the field's own as long as only digits come and go; they then stand at wrong places.
    const isOwn = !cents && /^[\d,]*$/.test(text) && commasIn(text) <= commasIn(amount.value);
    setCents((!isOwn && /(\.\d*|,\d{0,2})$/.exec(text)?.[0]) || '');
    onValueChange?.(
      isOwn ? Number(withoutCommas(text)) : Math.abs(Math.trunc(Number(normalizeAmount(text)))),
    );
  };
  const amount = useFormattedText(
    toText(value) + cents,
    (text) => text.replace(/^[\d,]*/, (whole) => toText(withoutCommas(whole))),
    change,
  );

  return (
    <BoxedInput
      {...props}
      {...amount}
      onBlur={() => {
        amount.onBlur();
        setCents('');
      }}
      editable={!disable}
      prefix={currency}
      boxWidth={60}
      keyboardType="number-pad"
    />
  );
}
