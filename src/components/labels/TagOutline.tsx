import { useContext } from 'react';
import { View } from 'react-native';
import { InRow, tagInRow, tagTextInRow } from '#/components/cards/Fact';
import { Text } from '#/components/theme/Text';

const pink = ['#ffadd2', '#fff0f6', '#b01568'];

/** Outline, background and text by the names that records give their statuses. */
const colors = {
  red: ['#ffa39e', '#fff1f0', '#b4141e'],
  green: ['#b7eb8f', '#f6ffed', '#2d7d0a'],
  orange: ['#ffd591', '#fff7e6', '#9a5200'],
  pink,
  yellow: ['#fffb8f', '#feffe6', '#6b5900'],
  cyan: ['#87e8de', '#e6fffb', '#0a6b6b'],
  blue: ['#91d5ff', '#e6f7ff', '#0b5cad'],
  purple: ['#d3adf7', '#f9f0ff', '#722ed1'],
  geekblue: ['#adc6ff', '#f0f5ff', '#2f54eb'],
  magenta: pink,
  volcano: ['#ffbb96', '#fff2e8', '#a83808'],
  gold: ['#ffe58f', '#fffbe6', '#805600'],
  lime: ['#eaff8f', '#fcffe6', '#4f6b00'],
  lightGrey: ['#D3D3D3', '#D3D3D3', '#3a3a56'],
  grey: ['#6b6b6b', '#6b6b6b', '#fff'],
};

export function TagOutline({ color, text }: { color?: string; text?: string }) {
  const isInRow = useContext(InRow);
  const [borderColor, backgroundColor, textColor] = colors[color as keyof typeof colors] ?? colors.blue;
  return (
    <View
      style={[
        {
          alignSelf: 'flex-start',
          borderWidth: 1,
          borderRadius: 3,
          paddingHorizontal: 10,
          borderColor,
          backgroundColor,
        },
        isInRow && tagInRow,
      ]}
    >
      <Text numberOfLines={isInRow ? 1 : undefined} style={[{ color: textColor }, isInRow && tagTextInRow]}>
        {text}
      </Text>
    </View>
  );
}
