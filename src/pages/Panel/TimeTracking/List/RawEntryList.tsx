import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { useTap } from '#/components/buttons/useTap';
import { SearchList } from '#/components/lists/SearchList';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { useAnswer } from '#/frame/useAnswer';
import { useToday } from '#/frame/useNow';
import { ApprovalBar } from '../ApprovalBar';
import { EntryItem } from '../EntryItem';
import { PeriodBar } from '../PeriodBar';
import { TimeEntryService } from '../TimeEntryService';
import { TimeRawEntry } from '../TimeRawEntry';
import { TimeSummary } from '../TimeSummary';
import { useWaitingEntries } from '../unsentEntries';
import { WaitingEntries } from '../WaitingEntries';
import { addDays } from '../weeks';

type Params = {
  initFilters?: FilterProperty[];
  isShowDateNavigateHeader?: boolean;
  /** New entries are for this ticket. */
  linkedTicket?: { id: number };
};

type TotalsQuery = Parameters<typeof TimeEntryService.fetchTotals>;

/** The time entries of one day, or those of a ticket. */
export default function RawEntryList({ route }: { route: { params?: Params } }) {
  const { initFilters, isShowDateNavigateHeader = true, linkedTicket } = route.params ?? {};
  const service = new DataService(TimeRawEntry, useLoader());
  const reloadCount = useSelector(({ panel }: RootState) => panel.timeEntry.reloadCount);
  const today = useToday();
  // None chosen is today, also after midnight.
  const [chosen, setChosen] = useState<string | null>(null);
  const day = chosen ?? today;
  const move = (step: number) => {
    const next = addDays(day, step);
    setChosen(next === today ? null : next);
  };
  const waiting = useWaitingEntries({
    timeTrackingTimeEntryId: null,
    ...(linkedTicket ? { issueId: linkedTicket.id } : { day }),
  });
  const add = useTap(() => NavigationManager.panel.push('TimeEntry', { day, ticket: linkedTicket }));
  const dayFilter = {
    key: 'timeEntryDate',
    name: '',
    type: 'DATE' as const,
    value: [day, day],
    values: [],
  };
  const [asked, setAsked] = useState<TotalsQuery>([[dayFilter]]);
  const { answer: totals } = useAnswer(() => TimeEntryService.fetchTotals(...asked), {
    about: isShowDateNavigateHeader ? JSON.stringify(asked) : null,
    reloadOn: asked,
  });
  return (
    <SearchList
      service={service}
      additionalFilters={initFilters ?? [dayFilter]}
      shouldResync={reloadCount}
      onFetchSummaryData={(...query) => setAsked(query)}
      isUsingNewFilters
      isCardItem
      plusHeader={
        <>
          {isShowDateNavigateHeader && (
            <>
              <PeriodBar title={chosen ?? strings.common.Today} onMove={move} />
              <TimeSummary minutes={totals?.workedTimeInMinutes}>
                <ApprovalBar time={totals} />
              </TimeSummary>
            </>
          )}
          <View style={{ marginHorizontal: 10 }}>
            <DashedBlueButton title={strings.teamTime.timeEntryCreate.addTimeEntry} onPress={add} />
          </View>
          <View style={{ gap: 10 }}>
            <WaitingEntries entries={waiting} />
          </View>
        </>
      }
      renderItem={({ item }) => (
        <EntryItem
          entry={{
            ...item,
            timeTrackingTimeEntryId: item.id,
            hasOngoingTimer: item.timerStatus === 'InProgress',
            shownDay: isShowDateNavigateHeader ? null : item.timeEntryDate,
          }}
          minutes={item.totalTimeInMinutes ?? 0}
        />
      )}
    />
  );
}
