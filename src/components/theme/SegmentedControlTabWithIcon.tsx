import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { getText } from '#/core/texts/strings';
import { Colors } from './Colors';
import { Text } from './Text';

type Props = {
  values: string[];
  selectedIndex?: number;
  onTabPress?: (index: number) => void;
  /** The values are names of texts in the section `SegmentedControlTab`. */
  useTranslation?: boolean;
  disabled?: boolean;
  withoutCheckIcon?: boolean;
  /** Two for three long names, in a higher container. */
  numberOfLines?: number;
  borderRadius?: number;
  borderColor?: string;
  selectedTabBackgroundColor?: string;
  unselectedTabBackgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: Pick<TextStyle, 'color'>;
};

/** A choice of two or three, all in sight. */
export function SegmentedControlTabWithIcon({
  values,
  selectedIndex,
  onTabPress,
  useTranslation,
  disabled,
  withoutCheckIcon,
  numberOfLines = 1,
  borderRadius = 5,
  borderColor = Colors.governorBay,
  selectedTabBackgroundColor: dark = Colors.governorBay,
  unselectedTabBackgroundColor: light = 'white',
  containerStyle,
  tabStyle,
  tabTextStyle,
}: Props) {
  return (
    <View
      role="radiogroup"
      style={[
        { height: 40, flexDirection: 'row', overflow: 'hidden', borderWidth: 1, borderColor, borderRadius },
        containerStyle,
      ]}
    >
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <TouchableOpacity
            key={value}
            role="radio"
            aria-checked={isSelected}
            disabled={disabled}
            onPress={() => onTabPress?.(index)}
            style={[
              {
                flex: 1,
                flexDirection: 'row',
                alignItems: 'center',
                justifyContent: 'center',
                paddingHorizontal: 4,
                backgroundColor: isSelected ? dark : light,
                borderLeftWidth: index ? 1 : 0,
                borderLeftColor: dark,
                opacity: disabled ? 0.5 : 1,
              },
              tabStyle,
            ]}
          >
            {!withoutCheckIcon && (
              <View style={{ marginHorizontal: 5 }}>
                {isSelected && <Icon source="check" size={20} color={Colors.green_3} />}
              </View>
            )}
            <Text
              numberOfLines={numberOfLines}
              style={{
                flexShrink: 1,
                textAlign: 'center',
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
