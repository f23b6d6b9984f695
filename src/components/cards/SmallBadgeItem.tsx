import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Text } from '#/components/theme/Text';

type Props = { text?: string; backgroundColor?: string; style?: StyleProp<ViewStyle> };

/** A filled mark for a status. */
export function SmallBadgeItem({ text, backgroundColor, style }: Props) {
  return (
    <View
      style={[
        {
          alignItems: 'center',
          justifyContent: 'center',
          paddingHorizontal: 4,
          borderRadius: 3,
          backgroundColor,
        },
        style,
      ]}
    >
      <Text style={{ color: 'white', fontSize: 12, fontWeight: '700' }}>{text}</Text>
    </View>
  );
}
