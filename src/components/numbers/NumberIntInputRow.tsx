import type { NumberInputRowProps } from './NumberInputRow';
import { NumberInputRow } from './NumberInputRow';

/** A number field with the keypad of digits. */
export function NumberIntInputRow(props: NumberInputRowProps) {
  return <NumberInputRow {...props} keyboardType="number-pad" />;
}
