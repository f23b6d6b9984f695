import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { useAppTheme } from '#/components/theme/theme';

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
  const { accent, disabled: disabledColor } = useAppTheme().colors;
  const isNo = hasThreeValues && value === false;
  const [icon, color] = isNo
    ? ['minus-box', 'red']
    : value
      ? ['checkbox-marked', accent]
      : ['checkbox-blank-outline', Colors.label];
  return (
    <TouchableRipple
      borderless
      role="checkbox"
      aria-label={label}
      aria-checked={isNo ? 'mixed' : !!value}
      disabled={disabled}
      onPress={onPress}
      style={{ width: 36, height: 36, padding: 6, borderRadius: 18 }}
    >
      <Icon source={icon} size={24} color={disabled ? disabledColor : color} />
    </TouchableRipple>
  );
}
