import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { DotItem } from '#/components/labels/DotItem';
import { Text } from '#/components/theme/Text';

/** A value of a `KeyValueRow` with the colour of its status before it. */
export const DotValue = ({ color, text }: { color?: string | null; text?: string }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
    {!!color && <DotItem color={color} />}
    <Text style={cardStyles.value}>{text}</Text>
  </View>
);
