import { Checkbox } from 'react-native-paper';

type Props = {
  /** Null: not set. With three values, false is a choice of its own: "no". */
  value?: boolean | null;
  hasThreeValues?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** What a screen reader says. */
  label?: string;
};

export function CustomCheckbox({ value, hasThreeValues, onPress, disabled, label }: Props) {
  const isNo = hasThreeValues && value != null && !value;
  return (
    <Checkbox.Android
      status={isNo ? 'indeterminate' : value ? 'checked' : 'unchecked'}
      uncheckedColor={isNo ? 'red' : undefined}
      onPress={onPress}
      disabled={disabled}
      aria-label={label}
      aria-checked={isNo ? 'mixed' : !!value}
    />
  );
}
