import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { InRow, tagInRow, tagTextInRow } from '#/components/cards/Fact';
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
  /** What the text is, for screen readers. */
  label?: string;
  tagColor?: string;
  textColor?: string;
  backgroundColor?: string;
  isBig?: boolean;
  isSmall?: boolean;
  styles?: StyleProp<ViewStyle>;
};

/** A filled mark, as wide as its text; nothing without one. In a row of a list it is small, and cut when too long. */
export function Tag({ text, label, tagColor, textColor, backgroundColor, isBig, isSmall, styles }: Props) {
  const isInRow = useContext(InRow);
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
        isInRow && tagInRow,
      ]}
    >
      <Text
        numberOfLines={isInRow ? 1 : undefined}
        accessibilityLabel={label && `${label} ${text}`}
        style={[{ color: textColor ?? foreground }, isSmall && { fontSize: 14 }, isInRow && tagTextInRow]}
      >
        {text}
      </Text>
    </View>
  );
}
