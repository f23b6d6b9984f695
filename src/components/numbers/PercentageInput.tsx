import { BoxedInput } from '#/components/inputs/BoxedInput';
import { cleanPercentage } from './inputRules';
import { signedKeyboard } from './signedKeyboard';
import { useAmountText } from './useAmountText';

type Props = {
  value?: string | number | null;
  /** Receives the percentage, with a decimal point, at every keystroke that leaves one. */
  onValueChange?: (text: string) => void;
  label?: string;
  error?: string | null;
  placeholder?: string;
  editable?: boolean;
  /** Takes every text. */
  isAllowNegative?: boolean;
};

export function PercentageInput({ value, onValueChange, isAllowNegative, ...props }: Props) {
  const read = isAllowNegative ? (text: string) => text.replace(',', '.') : cleanPercentage;
  return (
    <BoxedInput
      {...props}
      {...useAmountText(value, onValueChange, { read })}
      suffix="%"
      boxWidth={60}
      keyboardType={isAllowNegative ? signedKeyboard : 'decimal-pad'}
    />
  );
}
