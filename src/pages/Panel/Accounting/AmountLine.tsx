import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';

const text = { fontSize: 15, lineHeight: 20 };

type Props = { label: string; amount?: number | null; color?: string; children?: ReactNode };

/** A sum with what it is, and under it what is to be said about it. */
export const AmountLine = ({ label, amount, color = Colors.MONO_1, children }: Props) => (
  <View>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 10 }}>
      <Text style={{ ...text, flex: 1, color: Colors.label }}>{label}</Text>
      <Text style={{ ...text, color, fontWeight: '500', fontVariant: ['tabular-nums'] }}>
        {toCurrencyWithDollar(amount)}
      </Text>
    </View>
    {children}
  </View>
);
