import { useState } from 'react';
import { normalizeAmount } from './inputRules';

type Amount = string | number | null | undefined;

/** The text of a money field. The form has the amount at every moment: a press on "Save" may not end the editing. */
export function useAmountText(
  value: Amount,
  onValueChange?: (amount: string) => void,
  toText = (amount: Amount) => String(amount ?? ''),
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

  const report = (amount: string) => {
    setTyped(amount);
    onValueChange?.(amount);
  };

  return {
    value: text,
    onChangeText(newest: string) {
      setText(newest);
      report(normalizeAmount(newest));
    },
    onBlur() {
      if (typed === null) return;
      setTyped(null);
      setText(typed);
    },
  };
}
