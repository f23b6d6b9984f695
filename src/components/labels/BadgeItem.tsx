import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Text } from '#/components/theme/Text';

type Props = {
  text?: string | number | null;
  secondTitle?: string | null;
  subText?: string | null;
  /** Of the outline and the text. */
  color?: string;
  backgroundColor?: string;
  isSmall?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  paddingHorizontalValue?: number;
};

/** An outlined mark, as wide as its text. */
export function BadgeItem({
  text,
  secondTitle,
  subText,
  color,
  backgroundColor,
  isSmall,
  containerStyle,
  textStyle,
  paddingHorizontalValue,
}: Props) {
  const style = [{ color, fontSize: isSmall ? 12 : 16, fontWeight: '700' as const }, textStyle];
  return (
    <View
      style={[
        {
          alignSelf: 'flex-start',
          alignItems: 'center',
          borderWidth: 0.8,
          borderRadius: 3,
          paddingHorizontal: 10,
          borderColor: color,
          backgroundColor,
        },
        containerStyle,
        paddingHorizontalValue !== undefined && { paddingHorizontal: paddingHorizontalValue },
      ]}
    >
      <Text style={style}>{text}</Text>
      {!!secondTitle && <Text style={style}>{secondTitle}</Text>}
      {!!subText && <Text style={{ color, fontSize: 14 }}>{subText}</Text>}
    </View>
  );
}
