import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props<Value> = {
  name: string;
  value: Value;
  onPress?: (value: Value) => void;
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One row of a list of choices. */
export function OptionItem<Value>({ name, value, onPress, isSelected, style }: Props<Value>) {
  const { primary } = useAppTheme().colors;
  return (
    <TouchableRipple
      role="radio"
      aria-checked={!!isSelected}
      onPress={onPress && (() => onPress(value))}
      disabled={!onPress}
      style={[{ height: 40, paddingHorizontal: 20, justifyContent: 'center' }, style]}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
        <Text
          numberOfLines={1}
          style={{ flexShrink: 1, fontSize: 18, color: isSelected ? primary : Colors.MONO_1 }}
        >
          {name}
        </Text>
        {isSelected && <Icon source="check" size={20} color={primary} />}
      </View>
    </TouchableRipple>
  );
}
