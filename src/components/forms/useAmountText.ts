import { useEffect, useState } from 'react';
import { normalizeAmount } from './inputRules';

type Amount = string | number | null | undefined;

let reportOpenField: (() => void) | undefined;

/**
 * For the root of the app, at every touch: the form gets the amount that is on screen. A press on "Save" does not
 * take the focus from a field on a phone, so it would send the amount before.
 */
export function reportOpenAmount() {
  reportOpenField?.();
  return false;
}

/** The text of a money field, which reports when its editing ends. */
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

  useEffect(() => {
    if (!isEditing) return;
    reportOpenField = () => onValueChange?.(normalizeAmount(text));
    return () => {
      reportOpenField = undefined;
    };
  });

  return {
    value: text,
    onChangeText(typed: string) {
      setText(typed);
      setIsEditing(true);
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
