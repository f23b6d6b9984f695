import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** One page of the summary above the tickets. */
export function SummaryCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={{ width: 250, marginTop: 15, borderRadius: 5, padding: 15, backgroundColor: 'white' }}>
      <Text style={{ marginBottom: 8, fontSize: 18, fontWeight: '600', color: Colors.governorBay }}>
        {title}
      </Text>
      {children}
    </View>
  );
}
