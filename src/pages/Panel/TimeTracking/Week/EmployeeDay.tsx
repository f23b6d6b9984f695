import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { useTap } from '#/components/buttons/useTap';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { dateObjectToYYYYMMDDString, numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { useAnswer } from '#/frame/useAnswer';
import type { DayEntry } from '../EmployeeTimeService';
import { EmployeeTimeService } from '../EmployeeTimeService';
import { EntryItem } from '../EntryItem';
import { PeriodBar } from '../PeriodBar';
import { useWaitingEntries } from '../unsentEntries';
import { useWeekOf } from '../useWeek';
import { WaitingEntries } from '../WaitingEntries';
import { addDays } from '../weeks';
import { EntryInfo } from './EntryInfo';

/** An employee's entries of one day, and the week that it lies in. */
export default function EmployeeDay({ route }: { route: { params?: { id?: number; day?: string | null } } }) {
  const userId = useSelector(({ panel }: RootState) => panel.user.id);
  const reloadCount = useSelector(({ panel }: RootState) => panel.timeEntry.reloadCount);
  const employeeId = route.params?.id ?? userId!;
  // The day stands in the tab's own parameters, where the tab beside it can set it too.
  const tab = useNavigation<{ setParams: (params: object) => void }>();
  const week = useWeekOf(route.params?.day, (day) => tab.setParams({ day }));
  const [read, setRead] = useState<DayEntry>();
  const reply = useAnswer(() => EmployeeTimeService.fetchWeek('day', employeeId, week.first), {
    about: `${employeeId} ${week.first}`,
    reloadOn: reloadCount,
  });
  const summaryOf = (day: string) =>
    reply.answer?.data.dailySummaryInfoList?.find((one) => dateObjectToYYYYMMDDString(one.dateOfDay) === day);
  const entries = summaryOf(week.day)?.detailDayViewDailyEntriesList ?? [];
  const waiting = useWaitingEntries({ day: week.day, employeeId }).filter(
    ({ timeTrackingTimeEntryId: id }) => !entries.some((entry) => entry.timeTrackingTimeEntryId === id),
  );
  const add = useTap(() => NavigationManager.panel.push('TimeEntry', { employeeId, day: week.day }));

  return (
    <ScrollView style={{ flex: 1 }}>
      <PeriodBar title={week.title} onMove={week.move} />
      <View role="tablist" style={{ flexDirection: 'row', backgroundColor: 'white' }}>
        {Array.from({ length: 7 }, (_, index) => addDays(week.first, index)).map((day) => {
          const isChosen = day === week.day;
          const color = isChosen ? 'white' : Colors.MONO_2;
          return (
            <TouchableOpacity
              key={day}
              accessibilityRole="tab"
              aria-selected={isChosen}
              onPress={() => week.choose(day)}
              style={{
                flex: 1,
                alignItems: 'center',
                gap: 4,
                paddingVertical: 10,
                backgroundColor: isChosen ? Colors.governorBay : 'white',
              }}
            >
              <Text style={{ fontWeight: '700', color }}>{readDate(day).format('dd')}</Text>
              <Text style={{ color }}>{readDate(day).format('D')}</Text>
              <Text style={{ fontSize: 13, color }}>
                {numberToHhMm(summaryOf(day)?.totalWorkedTimeInMinutes ?? 0)}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={{ marginHorizontal: 10, marginBottom: 10 }}>
        <DashedBlueButton title={strings.teamTime.timeEntryCreate.addTimeEntry} onPress={add} />
      </View>
      {reply.answer ? (
        <View style={{ gap: 10 }}>
          <WaitingEntries entries={waiting} />
          {entries.map((entry) => (
            <EntryItem
              key={entry.timeTrackingTimeEntryId}
              entry={{ ...entry, employeeId, employeeName: null }}
              minutes={entry.totalWorkedTimeInMinutes ?? 0}
              onOpen={entry.isEditable || entry.hasOngoingTimer ? undefined : () => setRead(entry)}
            />
          ))}
          <ListFooter hasData={entries.length + waiting.length > 0} />
        </View>
      ) : (
        <NotLoaded {...reply} />
      )}
      <EntryInfo entry={read} onClose={() => setRead(undefined)} />
    </ScrollView>
  );
}
