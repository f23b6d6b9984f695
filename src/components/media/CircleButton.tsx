import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';

type Props = { icon: string; label: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** A small round button on a picture. */
export function CircleButton({ icon, label, onPress, style }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={[
        {
          width: 30,
          height: 30,
          borderRadius: 15,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: Colors.warmGrey,
          boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
        },
        style,
      ]}
    >
      <Icon source={icon} size={16} color={Colors.MONO_1} />
    </TouchableOpacity>
  );
}
