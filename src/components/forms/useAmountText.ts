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
  const [isEditing, setIsEditing] = useState(false);

  // The form may change the amount, for example when another charge is picked.
  if (value !== lastValue && !isEditing) {
    setLastValue(value);
    if (value !== text) setText(toText(value));
  }

  return {
    value: text,
    onChangeText(typed: string) {
      setText(typed);
      setIsEditing(true);
      onValueChange?.(normalizeAmount(typed));
    },
    onBlur() {
      if (!isEditing) return;
      const amount = normalizeAmount(text);
      setIsEditing(false);
      setText(amount);
      onValueChange?.(amount);
    },
  };
}
