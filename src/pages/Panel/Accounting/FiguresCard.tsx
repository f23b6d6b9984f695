import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';

/** A card of the boards above the accounting lists. */
export const FiguresCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[cardStyles.container, cardStyles.body, { gap: 8, paddingRight: 20 }]}>
    <Text style={[cardStyles.title, { marginBottom: 0, color: Colors.governorBay }]}>{title}</Text>
    {children}
  </View>
);

type Props = { label: string; amount?: number | null; color?: string; children?: ReactNode };

/** A sum with what it is, and under it what is to be said about it. */
export const AmountLine = ({ label, amount, color = Colors.MONO_1, children }: Props) => (
  <View>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 10 }}>
      <Text style={{ flex: 1, color: Colors.MONO_2 }}>{label}</Text>
      <Text style={{ color, fontWeight: '500' }}>{toCurrencyWithDollar(amount)}</Text>
    </View>
    {children}
  </View>
);
