import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';

/** The hours of a day or week, and beside them how far their approval is. */
export function TimeSummary({ minutes, children }: { minutes?: number | null; children: ReactNode }) {
  const texts = strings.teamTime.rawEntries;
  const isConnected = useSelector(globalSelectors.isConnected);
  // Without a connection nobody knows the sum of the entries below.
  const total = minutes == null && !isConnected ? '–' : numberToHhMm(minutes ?? 0);
  const half = (title: string, content: ReactNode) => (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: 2, padding: 6 }}>
      <Text
        numberOfLines={1}
        style={{ fontSize: 13, lineHeight: 18, textAlign: 'center', color: Colors.label }}
      >
        {title}
      </Text>
      {content}
    </View>
  );
  return (
    <View style={{ flexDirection: 'row', backgroundColor: 'white' }}>
      {half(
        texts.totalWorkedHours,
        <Text style={{ fontSize: 18, lineHeight: 24, fontWeight: '600' }}>{total}</Text>,
      )}
      <View style={{ width: 1, backgroundColor: Colors.warmererGrey }} />
      {half(texts.approval, children)}
    </View>
  );
}
