import { groupBy } from 'es-toolkit';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FilterBar } from '#/components/lists/FilterBar';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { usePagedList } from '#/components/lists/usePagedList';
import { Colors } from '#/components/theme/Colors';
import { Separator } from '#/components/theme/Separator';
import { Text } from '#/components/theme/Text';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { numberToHhMm, toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import type { ListModel } from '#/network/ListModel';
import type { TimeRawEntryRow } from '#/pages/Panel/TimeTracking/TimeRawEntry';
import { TimeRawEntry } from '#/pages/Panel/TimeTracking/TimeRawEntry';
import { sumOf, toMinutes, toMoney } from '../money';
import { ListHeader } from './ListHeader';

/** All entries of a bill come at once, so that the totals are theirs. */
const entriesOf = (billId: number): ListModel<TimeRawEntryRow> => ({
  ...TimeRawEntry,
  baseUrl: `Bills/${billId}/TimeEntries`,
  pageSize: 1000,
  getFilterProperties: () =>
    TimeRawEntry.getFilterProperties()
      .filter(({ key }) => ['employeeName', 'buildingName', 'taskName'].includes(key))
      .map((filter) => ({ ...filter, isStick: filter.key !== 'taskName' })),
});

function Day({ date, entries }: { date: string; entries: TimeRawEntryRow[] }) {
  const grey = { color: Colors.MONO_2 };
  return (
    <View style={{ marginHorizontal: 10, borderRadius: 5, overflow: 'hidden', backgroundColor: 'white' }}>
      <Text style={{ padding: 10, color: 'white', backgroundColor: Colors.governorBay }}>
        {toDateDisplayFormat(date, 'dddd, MMM D, YYYY')}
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
              <Text>{numberToHhMm(toMinutes(entry.totalTimeInHours))}</Text>
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

/** The hours that a bill charges, day by day. */
export default function BilledTimeEntries({
  route,
}: {
  route: { params: { id: number; initFilters?: FilterProperty[] } };
}) {
  const { id, initFilters } = route.params;
  const list = usePagedList<TimeRawEntryRow>({
    service: new DataService(entriesOf(id)),
    isConnected: useSelector(globalSelectors.isConnected),
    initialFilters: initFilters,
  });
  const { rows, filters, chosen, submit, isLoading, hasSynced } = list;
  const days = Object.entries(groupBy(rows, ({ timeEntryDate }) => timeEntryDate));
  const minutes = sumOf(rows.map(({ totalTimeInMinutes }) => totalTimeInMinutes)).toNumber();
  // Without an answer nobody knows the totals.
  const isKnown = hasSynced || rows.length > 0;
  const texts = strings.expensesBillDetails.timeEntry;
  return (
    <List
      data={days}
      isCardItem
      renderItem={({ item: [date, entries] }) => <Day date={date} entries={entries} />}
      refreshing={isLoading && rows.length > 0}
      onRefresh={list.refresh}
      ListHeaderComponent={
        <>
          <View style={{ flexDirection: 'row', backgroundColor: 'white' }}>
            <View style={{ flex: 1 }}>
              <ListHeader
                title={texts.workedHoursSubTotal}
                value={isKnown ? toMoney(sumOf(rows.map(({ billedPrice }) => billedPrice))) : '—'}
              />
            </View>
            <View style={{ flex: 1, borderLeftWidth: 1, borderLeftColor: Colors.MONO_4 }}>
              <ListHeader
                title={texts.totalWorkedTimeInHours}
                value={isKnown ? numberToHhMm(minutes) : '—'}
              />
            </View>
          </View>
          <FilterBar
            filters={filters}
            search={chosen.search}
            submit={submit}
            isChosen={!!chosen.search || filters.some(FilterProperty.isSet)}
          />
        </>
      }
      ListFooterComponent={
        <ListFooter
          isEndLoading={isLoading && !rows.length}
          hasData={rows.length > 0 || !hasSynced}
          onRetry={list.retry}
        />
      }
    />
  );
}
