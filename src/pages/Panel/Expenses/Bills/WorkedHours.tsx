import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { useTap } from '#/components/buttons/useTap';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm, toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { ListHeader } from './ListHeader';
import { LocalSearchList } from './LocalSearchList';
import type { BillTabProps } from './useBill';
import { useBill } from './useBill';

/** The work that a bill charges, by task. */
export default function WorkedHours(props: BillTabProps) {
  const record = useBill(props);
  const { id } = props.route.params;
  const openEntries = useTap((taskName?: string) =>
    NavigationManager.panel.push('BilledTimeEntries', {
      id,
      initFilters: taskName ? [{ key: 'taskName', value: [taskName], type: 'LIST' }] : [],
    }),
  );
  if (!record.data) return <NotLoaded {...record} />;
  const { relatedTimeEntriesPerBuilding, billTimeTrackingTimeEntriesAmount } = record.data;
  const { timeEntry, details } = strings.expensesBillDetails;
  const grey = { color: Colors.MONO_2 };
  return (
    <LocalSearchList
      data={relatedTimeEntriesPerBuilding ?? []}
      filters={{ buildingName: 'buildings', employeeName: 'employeeName', taskName: 'taskname' }}
      isCardItem
      plusHeader={
        <ListHeader
          title={timeEntry.workedHoursSubTotal}
          value={toCurrencyWithDollar(billTimeTrackingTimeEntriesAmount)}
        />
      }
      plusHeaderBelowFilter={
        <View style={{ marginHorizontal: 10, marginBottom: 10 }}>
          <OutlineButton
            title={details.seeAllBilledTimeEntries}
            titleColor={Colors.governorBay}
            borderColor={Colors.governorBay}
            onPress={() => openEntries()}
          />
        </View>
      }
      renderItem={(line) => (
        <TouchableRipple
          role="link"
          onPress={() => openEntries(line.taskName)}
          style={{ marginHorizontal: 10, padding: 15, borderRadius: 5, backgroundColor: 'white' }}
        >
          <View>
            <View style={{ flexDirection: 'row', gap: 10 }}>
              <Text style={{ flex: 1 }}>{line.taskName}</Text>
              <Text style={{ fontWeight: '700' }}>{toCurrencyWithDollar(line.amount)}</Text>
            </View>
            <Text style={grey}>{line.employeeName}</Text>
            <Text style={grey}>{line.buildingName}</Text>
            <Text style={grey}>
              {numberToHhMm(line.workedTimeInMinutes ?? 0)} X {toCurrencyWithDollar(line.pricePerHour)}
            </Text>
          </View>
        </TouchableRipple>
      )}
    />
  );
}
