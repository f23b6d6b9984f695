import { TouchableOpacity, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props<Value> = {
  tabs: { value: Value; name: string; color?: string }[];
  selected: Value;
  onSelect: (value: Value) => void;
};

/** Tabs with a line under the selected one. */
export function LineTabs<Value>({ tabs, selected, onSelect }: Props<Value>) {
  return (
    <View role="tablist" style={{ flexDirection: 'row', gap: 20, paddingHorizontal: 15 }}>
      {tabs.map(({ value, name, color = Colors.governorBay }) => {
        const isSelected = value === selected;
        return (
          <TouchableOpacity
            key={name}
            accessibilityRole="tab"
            aria-selected={isSelected}
            disabled={isSelected}
            onPress={() => onSelect(value)}
            style={{
              paddingVertical: 8,
              borderBottomWidth: 2,
              borderColor: isSelected ? color : 'transparent',
            }}
          >
            <Text
              style={{
                color: isSelected ? color : Colors.MONO_2,
                fontSize: 14,
                fontWeight: isSelected ? '700' : '400',
              }}
            >
              {name}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
