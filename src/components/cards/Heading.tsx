import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = { value?: string | number | null; styles?: StyleProp<TextStyle> };

export function Heading({ value, styles }: Props) {
  const { primary } = useAppTheme().colors;
  return <Text style={[{ fontSize: 22, fontWeight: '600', color: primary }, styles]}>{value}</Text>;
}

export function SubHeading({ value, styles }: Props) {
  return <Text style={[{ fontSize: 18, fontWeight: '500', color: Colors.MONO_1 }, styles]}>{value}</Text>;
}

export function BodyText({ value, styles, fontWeight }: Props & { fontWeight?: TextStyle['fontWeight'] }) {
  return <Text style={[{ color: Colors.MONO_2, fontWeight }, styles]}>{value}</Text>;
}
