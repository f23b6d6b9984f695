import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  label: string;
  icon?: string;
  /** Letters in a circle, in place of an icon. */
  iconText?: string;
  active?: boolean;
  onPress: () => void;
  /** Of a row that opens others. */
  isOpen?: boolean;
  /** How far it stands to the right. */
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
      aria-selected={active}
      onPress={onPress}
      style={{
        height: ROW_HEIGHT,
        marginHorizontal: 10,
        paddingHorizontal: 10,
        justifyContent: 'center',
        borderRadius: 5,
        backgroundColor: active ? menuSelected : undefined,
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', paddingLeft: depth * 18 }}>
        {!!iconText && (
          <View
            style={{
              width: 22,
              height: 22,
              borderRadius: 11,
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: Colors.mountainMeadow,
            }}
          >
            <Text style={{ color: 'white', fontSize: 11, lineHeight: 14, fontWeight: '700' }}>
              {iconText}
            </Text>
          </View>
        )}
        {!!icon && <Icon source={icon} size={20} color={menuText} />}
        <Text numberOfLines={1} style={{ flex: 1, marginLeft: icon || iconText ? 14 : 34, color: menuText }}>
          {label}
        </Text>
        {isOpen !== undefined && (
          <Icon source={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={menuText} />
        )}
      </View>
    </TouchableRipple>
  );
}
