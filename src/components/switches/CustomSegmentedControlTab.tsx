import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  values: string[];
  selectedIndex?: number;
  onTabPress?: (index: number) => void;
  borderRadius?: number;
  textNumberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
};

/** Switches between views, in the colour of the open panel. */
export function CustomSegmentedControlTab({
  values,
  selectedIndex,
  onTabPress,
  borderRadius = 5,
  textNumberOfLines = 1,
  containerStyle,
  tabStyle,
  tabTextStyle,
}: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <View
      role="tablist"
      style={[
        {
          flexDirection: 'row',
          width: '80%',
          alignSelf: 'center',
          marginVertical: 15,
          overflow: 'hidden',
          borderWidth: 1,
          borderColor: primary,
          borderRadius,
        },
        containerStyle,
      ]}
    >
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <TouchableOpacity
            key={value}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onTabPress?.(index)}
            style={[
              {
                // Long names take more of the room.
                flexGrow: 1,
                flexShrink: 1,
                justifyContent: 'center',
                padding: 5,
                borderLeftWidth: index ? 1 : 0,
                borderColor: primary,
                backgroundColor: isSelected ? primary : 'transparent',
              },
              tabStyle,
            ]}
          >
            <Text
              numberOfLines={textNumberOfLines}
              style={[{ color: isSelected ? 'white' : primary, textAlign: 'center' }, tabTextStyle]}
            >
              {value}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
