import { Colors } from '#/components/theme/Colors';
import { BoxedInput } from './BoxedInput';
import { cleanPercentage } from './inputRules';

type Props = {
  value?: string | number | null;
  /** Receives the text at every keystroke that leaves a percentage. */
  onValueChange?: (text: string) => void;
  label?: string;
  error?: string | null;
  placeholder?: string;
  borderColor?: string;
  editable?: boolean;
  disable?: boolean;
  /** Takes every text. */
  isAllowNegative?: boolean;
};

export function PercentageInput({ value, onValueChange, disable, isAllowNegative, ...props }: Props) {
  return (
    <BoxedInput
      {...props}
      value={String(value ?? '')}
      onChangeText={(text) => {
        const clean = isAllowNegative ? text : cleanPercentage(text);
        if (clean !== null) onValueChange?.(clean);
      }}
      suffix="%"
      boxWidth={60}
      backgroundColor={disable ? Colors.MONO_5 : undefined}
      keyboardType={isAllowNegative ? 'numbers-and-punctuation' : 'decimal-pad'}
    />
  );
}
