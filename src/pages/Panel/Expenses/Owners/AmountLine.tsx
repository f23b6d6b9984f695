import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';

type Props = { title: string; amount?: number; caption: string };

/** An amount with a small word of explanation under it. */
export const AmountLine = ({ title, amount, caption }: Props) => (
  <View style={{ paddingVertical: 5 }}>
    <View style={{ flexDirection: 'row', gap: 10 }}>
      <Text style={{ flex: 1, color: Colors.label }}>{title}</Text>
      <Text style={{ fontSize: 16 }}>{toCurrencyWithDollar(amount)}</Text>
    </View>
    <Text style={{ fontSize: 12, color: Colors.label }}>{caption}</Text>
  </View>
);
