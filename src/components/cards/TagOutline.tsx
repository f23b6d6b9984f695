import { View } from 'react-native';
import { Text } from '#/components/theme/Text';

const pink = ['#ffadd2', '#fff0f6', '#eb2f96'];

/** Outline, background and text by the names that records give their statuses. */
const colors = {
  red: ['#ffa39e', '#fff1f0', '#f5222d'],
  green: ['#b7eb8f', '#f6ffed', '#52c41a'],
  orange: ['#ffd591', '#fff7e6', '#fa8c16'],
  pink,
  yellow: ['#fffb8f', '#feffe6', '#fadb14'],
  cyan: ['#87e8de', '#e6fffb', '#13c2c2'],
  blue: ['#91d5ff', '#e6f7ff', '#1890ff'],
  purple: ['#d3adf7', '#f9f0ff', '#722ed1'],
  geekblue: ['#adc6ff', '#f0f5ff', '#2f54eb'],
  magenta: pink,
  volcano: ['#ffbb96', '#fff2e8', '#fa541c'],
  gold: ['#ffe58f', '#fffbe6', '#faad14'],
  lime: ['#eaff8f', '#fcffe6', '#a0d911'],
  lightGrey: ['#D3D3D3', '#D3D3D3', '#fff'],
  grey: ['#808080', '#808080', '#fff'],
};

export function TagOutline({ color, text }: { color?: string; text?: string }) {
  const [borderColor, backgroundColor, textColor] = colors[color as keyof typeof colors] ?? colors.blue;
  return (
    <View
      style={{
        alignSelf: 'flex-start',
        borderWidth: 1,
        borderRadius: 3,
        paddingHorizontal: 10,
        borderColor,
        backgroundColor,
      }}
    >
      <Text numberOfLines={1} style={{ color: textColor }}>
        {text}
      </Text>
    </View>
  );
}
