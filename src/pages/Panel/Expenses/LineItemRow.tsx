import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { Amount } from './money';
import { decimal } from './money';

type Props = { lineItemName?: string; quantity: Amount; price: Amount };

/** "$3.3" over "3 x $1.1". */
export function LineItemRow({ lineItemName, quantity, price }: Props) {
  return (
    <View style={{ paddingVertical: 5 }}>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <Text style={{ flex: 1, color: Colors.MONO_1 }}>{lineItemName}</Text>
        <Text style={{ color: Colors.MONO_1 }}>${decimal(quantity).times(decimal(price)).toFixed()}</Text>
      </View>
      <Text style={{ color: Colors.MONO_2 }}>
        {String(quantity)} x ${String(price)}
      </Text>
    </View>
  );
}
