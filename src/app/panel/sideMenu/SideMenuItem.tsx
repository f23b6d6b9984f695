import { StyleSheet, View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import Animated from 'react-native-reanimated';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  label: string;
  icon?: string;
  /** Letters in a circle, in place of an icon. */
  iconText?: string;
  active?: boolean;
  onPress?: () => void;
  /** Of a row that opens others. */
  isOpen?: boolean;
  /** How many groups it stands in. */
  depth?: number;
};

export const ROW_HEIGHT = 40;

/** A row of the side menu. */
export function SideMenuItem({ label, icon, iconText, active, onPress, isOpen, depth = 0 }: Props) {
  const { menuText, menuSelected } = useAppTheme().colors;
  return (
    <TouchableRipple
      role="button"
      aria-expanded={isOpen}
      aria-current={active ? 'page' : undefined}
      accessibilityState={{ selected: active }}
      onPress={onPress}
      disabled={!onPress}
      style={[styles.row, active && { backgroundColor: menuSelected }]}
    >
      <View style={[styles.content, { paddingLeft: depth * 20 }]}>
        <View style={styles.icon}>
          {!!iconText && (
            <View aria-hidden style={styles.badge}>
              <Text style={styles.letters}>{iconText}</Text>
            </View>
          )}
          {!!icon && <Icon source={icon} size={depth ? 18 : 20} color={menuText} />}
        </View>
        <Text numberOfLines={1} style={[styles.label, { color: menuText }, active && { fontWeight: '600' }]}>
          {label}
        </Text>
        {isOpen !== undefined && (
          <Animated.View style={[styles.arrow, isOpen && { transform: [{ rotate: '180deg' }] }]}>
            <Icon source="chevron-down" size={20} color={menuText} />
          </Animated.View>
        )}
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT - 2,
    marginVertical: 1,
    marginHorizontal: 10,
    paddingHorizontal: 10,
    justifyContent: 'center',
    borderRadius: 8,
  },
  content: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 22, marginRight: 12, alignItems: 'center' },
  badge: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.mountainMeadow,
  },
  letters: { color: 'white', fontSize: 11, lineHeight: 14, fontWeight: '700' },
  label: { flex: 1 },
  arrow: {
    transform: [{ rotate: '0deg' }],
    transitionProperty: 'transform',
    transitionDuration: 250,
  } as object,
});
