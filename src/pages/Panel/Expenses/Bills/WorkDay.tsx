import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm, toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { TimeRawEntryRow } from '#/pages/Panel/TimeTracking/TimeRawEntry';
import { toMinutes } from '../money';

/** What was worked on one day. */
export function WorkDay({ date, entries }: { date: string; entries: TimeRawEntryRow[] }) {
  const grey = { color: Colors.MONO_2 };
  return (
    <View style={{ marginHorizontal: 10, borderRadius: 5, overflow: 'hidden', backgroundColor: 'white' }}>
      <Text style={{ padding: 10, color: 'white', backgroundColor: Colors.governorBay }}>
        {toDateDisplayFormat(date, strings.getLanguage() === 'en' ? 'dddd, ll' : 'dddd ll')}
      </Text>
      {entries.map((entry, index) => (
        <View key={entry.id}>
          {index > 0 && <Separator styles={{ marginVertical: 0 }} />}
          <View style={{ flexDirection: 'row', gap: 10, padding: 10 }}>
            <View style={{ flex: 1 }}>
              <Text style={grey}>{entry.employeeName}</Text>
              <Text>{entry.projectName}</Text>
              <Text style={{ fontWeight: '700' }}>{entry.taskName}</Text>
              <Text style={{ fontWeight: '700' }}>{entry.buildingName}</Text>
              {!!entry.notes && <Text style={grey}>{entry.notes}</Text>}
            </View>
            <View style={{ alignItems: 'flex-end' }}>
              <Text style={{ fontWeight: '700' }}>{toCurrencyWithDollar(entry.billedPrice)}</Text>
              <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
                {/* What is billed was approved, and nobody changes it any more. */}
                <Icon source="check-circle-outline" size={16} color={Colors.green_2} />
                <Text>{numberToHhMm(toMinutes(entry.totalTimeInHours))}</Text>
              </View>
              <View style={{ marginTop: 'auto' }}>
                <Icon source="lock-outline" size={16} color={Colors.MONO_2} />
              </View>
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}
