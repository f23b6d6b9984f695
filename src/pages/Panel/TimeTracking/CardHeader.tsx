import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm } from '#/core/formats';

/** Heads a card of working time. */
export function CardHeader({ title, minutes }: { title?: string | null; minutes?: number | null }) {
  const style = { fontSize: 18, fontWeight: '700', color: 'white' } as const;
  return (
    <View
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        gap: 10,
        padding: 12,
        backgroundColor: Colors.governorBay,
      }}
    >
      <Text style={[style, { flexShrink: 1 }]}>{title}</Text>
      <Text style={style}>{numberToHhMm(minutes ?? 0)}</Text>
    </View>
  );
}
