import { useState } from 'react';
import { normalizeAmount } from './inputRules';

type Amount = string | number | null | undefined;

type Options = {
  /** The amount that a text stands for; null for a keystroke to refuse. */
  read?: (text: string) => string | null;
  toText?: (amount: Amount) => string;
};

/**
 * The text of a field for an amount or another number: it stays as typed until the editing ends. The form has the
 * number at every moment: a press on "Save" may not end the editing.
 */
export function useAmountText(
  value: Amount,
  onValueChange?: (amount: string) => void,
  { read = normalizeAmount, toText = (amount) => String(amount ?? '') }: Options = {},
) {
  const [text, setText] = useState(() => toText(value));
  const [lastValue, setLastValue] = useState(value);
  /** What was reported since the editing began. */
  const [typed, setTyped] = useState<string | null>(null);

  // The form may set another amount than it was told, for example when another charge is picked.
  if (value !== lastValue) {
    setLastValue(value);
    if (typed === null || Number(typed) !== Number(value)) {
      setTyped(null);
      setText(toText(value));
    }
  }

  return {
    value: text,
    onChangeText(newest: string) {
      const amount = read(newest);
      if (amount === null) return;
      setText(newest);
      setTyped(amount);
      onValueChange?.(amount);
    },
    onBlur() {
      if (typed === null) return;
      setTyped(null);
      setText(typed);
    },
  };
}
