import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** One page of the summary above the tickets. */
export function SummaryCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={[cardStyles.container, cardStyles.smallBody, { width: 320 }]}>
      <Text numberOfLines={1} style={[cardStyles.smallTitle, { color: Colors.governorBay }]}>
        {title}
      </Text>
      {children}
    </View>
  );
}
