import type { NumberInputRowProps } from '#/components/forms/NumberInputRow';
import { NumberInputRow } from '#/components/forms/NumberInputRow';

/** A number field with the keypad of digits. */
export function NumberIntInputRow(props: NumberInputRowProps) {
  return <NumberInputRow {...props} keyboardType="number-pad" />;
}
