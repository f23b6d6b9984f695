import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import type { IconSource } from 'react-native-paper/lib/typescript/components/Icon';
import { Spinner } from '#/components/loading/Spinner';
import { Colors } from '#/components/theme/Colors';
import { pressed } from './pressed';

type Props = {
  icon: IconSource;
  /** What a screen reader says. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  isBusy?: boolean;
  /** Of a button that stays pressed. */
  isSelected?: boolean;
  size?: number;
  color?: string;
  /** The colour of a disc behind the icon. */
  ground?: string;
  style?: StyleProp<ViewStyle>;
};

/** A button that is an icon alone. However small it looks, a thumb hits it: it takes presses on 44 points. */
export function IconBtn({
  icon,
  label,
  onPress,
  disabled = !onPress,
  isBusy,
  isSelected,
  size = 20,
  color = Colors.MONO_1,
  ground,
  style,
}: Props) {
  const disc = size + 14;
  return (
    <TouchableRipple
      borderless
      role="button"
      accessibilityLabel={label}
      {...(isSelected !== undefined && pressed(isSelected))}
      disabled={disabled || isBusy}
      onPress={onPress}
      style={[
        {
          width: 44,
          height: 44,
          borderRadius: 22,
          alignItems: 'center',
          justifyContent: 'center',
          opacity: disabled ? 0.4 : 1,
        },
        style,
      ]}
    >
      <View
        aria-hidden
        style={{
          width: disc,
          height: disc,
          borderRadius: disc / 2,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: ground,
        }}
      >
        {isBusy ? <Spinner size={size} color={color} /> : <Icon source={icon} size={size} color={color} />}
      </View>
    </TouchableRipple>
  );
}
