import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { pressed } from '#/components/buttons/pressed';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = {
  label: string;
  /** What a screen reader says, when that is more than one reads. */
  name?: string;
  icon?: string;
  /** How much of it is chosen; takes the place of the icon. */
  count?: number;
  isActive?: boolean;
  onPress: () => void;
};

/** A button of the filter bar. */
export function FilterChip({ label, name, icon, count = 0, isActive = count > 0, onPress }: Props) {
  const color = isActive ? Colors.governorBay : Colors.label;
  return (
    <TouchableRipple
      role="button"
      accessibilityLabel={name}
      {...pressed(isActive)}
      onPress={onPress}
      style={{
        height: 36,
        justifyContent: 'center',
        paddingHorizontal: 12,
        borderWidth: 1,
        borderRadius: 18,
        borderColor: isActive ? Colors.governorBay : Colors.MONO_3,
        backgroundColor: 'white',
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
        {count > 0 ? (
          <View
            style={{
              minWidth: 20,
              height: 20,
              borderRadius: 10,
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: Colors.mountainMeadow,
            }}
          >
            <Text style={{ color: 'white', fontSize: 12, lineHeight: 16, fontWeight: '700' }}>{count}</Text>
          </View>
        ) : (
          !!icon && <Icon source={icon} size={18} color={color} />
        )}
        <Text numberOfLines={1} style={{ fontSize: 15, color, maxWidth: 160 }}>
          {label}
        </Text>
      </View>
    </TouchableRipple>
  );
}
