import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** Background and text by the names that records give their statuses. */
const colors = {
  red: [Colors.red_6, Colors.red_2],
  green: ['#f6ffed', '#2d7d0a'],
  blue: [Colors.blue_6, Colors.ceruleanBlue],
  orange: [Colors.orange_6, Colors.orange_2],
  yellow: [Colors.yellow_6, Colors.yellow_0],
  grey: [Colors.MONO_4, Colors.MONO_2],
  purple: ['#f9f0ff', '#531dab'],
  geekblue: ['#f0f5ff', '#1d39c4'],
};

type Props = {
  text?: string | null;
  tagColor?: string;
  textColor?: string;
  backgroundColor?: string;
  isBig?: boolean;
  isSmall?: boolean;
  styles?: StyleProp<ViewStyle>;
};

/** A filled mark, as wide as its text; nothing without one. */
export function Tag({ text, tagColor, textColor, backgroundColor, isBig, isSmall, styles }: Props) {
  if (!text) return null;
  const [background, foreground] = colors[tagColor as keyof typeof colors] ?? colors.blue;
  return (
    <View
      style={[
        styles,
        {
          alignSelf: 'flex-start',
          borderRadius: 3,
          paddingHorizontal: isBig ? 18 : 8,
          backgroundColor: backgroundColor ?? background,
        },
      ]}
    >
      <Text numberOfLines={1} style={[{ color: textColor ?? foreground }, isSmall && { fontSize: 14 }]}>
        {text}
      </Text>
    </View>
  );
}
