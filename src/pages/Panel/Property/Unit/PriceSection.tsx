import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { PriceEntry } from '../unitPrices';

/** The rents of a unit, each in two figures side by side. */
export const PriceSection = ({ data }: { data: PriceEntry[] }) =>
  data.map(({ title, base, price }) => (
    <View key={title} style={{ marginTop: 10 }}>
      <Text style={{ fontWeight: '600', marginBottom: 5, color: Colors.gunPowder }}>{title}</Text>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        {[base, price].map((box) => (
          <View
            key={box.title}
            style={{ flex: 1, padding: 10, borderRadius: 5, backgroundColor: Colors.MONO_4 }}
          >
            <Text style={{ fontSize: 14, color: Colors.label }}>{box.title}</Text>
            <Text style={{ fontSize: 18, fontWeight: '700', color: Colors.MONO_1 }}>{box.price}</Text>
            <Text style={{ fontSize: 14, color: Colors.label }}>{box.period}</Text>
          </View>
        ))}
      </View>
    </View>
  ));
