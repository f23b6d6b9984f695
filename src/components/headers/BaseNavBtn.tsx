import { StyleSheet } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import type { IconSource } from 'react-native-paper/lib/typescript/components/Icon';

type Props = {
  icon: IconSource;
  onPress?: () => void;
  disabled?: boolean;
  compact?: boolean;
  right?: boolean;
  tintColor?: string;
  /** What a screen reader says. */
  label?: string;
};

/** An icon button of a navigator's header. */
export function BaseNavBtn({ icon, onPress, disabled, compact, right, tintColor = 'white', label }: Props) {
  const place = compact ? styles.compact : right ? styles.right : styles.left;
  return (
    <TouchableRipple
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      disabled={disabled}
      rippleColor="transparent"
      style={[{ height: '100%', justifyContent: 'center', opacity: disabled ? 0.4 : 1 }, place]}
    >
      <Icon source={icon} size={20} color={tintColor} />
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  compact: { width: 44, alignItems: 'center' },
  right: { width: 60, alignItems: 'center' },
  // The title begins on the wide touch area, as near to the icon as beside a back button.
  left: { width: 80, paddingLeft: 16, marginRight: -28 },
});
