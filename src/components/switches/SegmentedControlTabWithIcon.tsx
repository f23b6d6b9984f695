import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getText } from '#/core/texts/strings';

type Props = {
  values: string[];
  selectedIndex?: number;
  onTabPress?: (index: number) => void;
  /** The values are names of texts in the section `SegmentedControlTab`. */
  useTranslation?: boolean;
  disabled?: boolean;
  withoutCheckIcon?: boolean;
  borderRadius?: number;
  borderColor?: string;
  selectedTabBackgroundColor?: string;
  unselectedTabBackgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: Pick<TextStyle, 'color'>;
};

/** A choice of two or three, all in sight. Long names take more lines. */
export function SegmentedControlTabWithIcon({
  values,
  selectedIndex,
  onTabPress,
  useTranslation,
  disabled,
  withoutCheckIcon,
  borderRadius = 5,
  borderColor = Colors.governorBay,
  selectedTabBackgroundColor: dark = Colors.governorBay,
  unselectedTabBackgroundColor: light = 'white',
  containerStyle,
  tabTextStyle,
}: Props) {
  return (
    <View
      role="radiogroup"
      style={[
        {
          minHeight: 40,
          flexDirection: 'row',
          overflow: 'hidden',
          borderWidth: 1,
          borderColor,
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
            accessibilityRole="radio"
            aria-checked={isSelected}
            disabled={disabled}
            onPress={() => onTabPress?.(index)}
            style={{
              flex: 1,
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'center',
              paddingHorizontal: 2,
              paddingVertical: 5,
              backgroundColor: isSelected ? dark : light,
              borderLeftWidth: index ? 1 : 0,
              borderLeftColor: dark,
              opacity: disabled ? 0.5 : 1,
            }}
          >
            {!withoutCheckIcon && (
              <View style={{ marginRight: 4 }}>
                {isSelected && <Icon source="check" size={18} color={Colors.green_3} />}
              </View>
            )}
            <Text
              style={{
                flexShrink: 1,
                textAlign: 'center',
                lineHeight: 20,
                color: isSelected ? light : (tabTextStyle?.color ?? dark),
              }}
            >
              {useTranslation ? getText(`SegmentedControlTab.${value}`) : value}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
