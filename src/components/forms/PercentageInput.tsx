import { BoxedInput } from '#/components/forms/BoxedInput';
import { cleanPercentage } from '#/components/forms/inputRules';
import { Colors } from '#/components/theme/Colors';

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
