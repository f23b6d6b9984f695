import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { cardStyles } from './cardStyles';

type Props = { title?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A card of the figures above a list: low, so that the rows keep their room. */
export function BoardCard({ title, style, children }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <View style={[cardStyles.container, { marginTop: 8, paddingHorizontal: 12, paddingVertical: 8 }, style]}>
      <Text
        numberOfLines={1}
        style={{ fontSize: 16, lineHeight: 22, fontWeight: '600', marginBottom: 2, color: primary }}
      >
        {title}
      </Text>
      {children}
    </View>
  );
}
