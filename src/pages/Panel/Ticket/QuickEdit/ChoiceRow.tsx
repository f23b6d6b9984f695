import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { title: string; value?: string; disabled?: boolean; onPress: () => void };

/** A row of the quick edit: what it changes, the value, and an arrow to the choice. */
export function ChoiceRow({ title, value, disabled, onPress }: Props) {
  const color = disabled ? Colors.MONO_2 : Colors.MONO_1;
  return (
    <TouchableRipple
      role="button"
      accessibilityLabel={[title, value].filter(Boolean).join(': ')}
      disabled={disabled}
      onPress={onPress}
    >
      <View style={{ height: 50, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 25 }}>
        <Text numberOfLines={1} style={{ flex: 1, color: Colors.MONO_2 }}>
          {title}
        </Text>
        <Text numberOfLines={1} style={{ flexShrink: 1, fontWeight: '600', color }}>
          {value}
        </Text>
        {!disabled && <Icon source="chevron-right" size={22} color={color} />}
      </View>
    </TouchableRipple>
  );
}
