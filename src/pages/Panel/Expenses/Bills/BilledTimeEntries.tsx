import { groupBy } from 'es-toolkit';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FilterBar } from '#/components/filters/FilterBar';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { usePagedList } from '#/components/lists/usePagedList';
import { Colors } from '#/components/theme/Colors';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import type { ListModel } from '#/network/ListModel';
import type { TimeRawEntryRow } from '#/pages/Panel/TimeTracking/TimeRawEntry';
import { TimeRawEntry } from '#/pages/Panel/TimeTracking/TimeRawEntry';
import { sumOf, toMoney } from '../money';
import { ListHeader } from './ListHeader';
import { WorkDay } from './WorkDay';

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
      renderItem={({ item: [date, entries] }) => <WorkDay date={date} entries={entries} />}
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
