import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** One page of the summary above the tickets. */
export function SummaryCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={[cardStyles.container, cardStyles.body, { width: 320 }]}>
      <Text style={{ marginBottom: 8, fontSize: 18, fontWeight: '600', color: Colors.governorBay }}>
        {title}
      </Text>
      {children}
    </View>
  );
}
