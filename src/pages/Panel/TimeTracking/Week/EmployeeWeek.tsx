import { useNavigation } from '@react-navigation/native';
import { camelCase } from 'es-toolkit';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Tag } from '#/components/labels/Tag';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { useAnswer } from '#/frame/useAnswer';
import { CardHeader } from '../CardHeader';
import { EmployeeTimeService } from '../EmployeeTimeService';
import { EntryRow } from '../EntryRow';
import { PeriodBar } from '../PeriodBar';
import { TimeSummary } from '../TimeSummary';
import { useWeek } from '../useWeek';
import { daysOfWeek, showDay, weekMinutes } from '../weeks';
import { ApprovalButtons } from './ApprovalButtons';

const colors: Record<string, string> = { UnSubmitted: 'grey', Approved: 'green' };

/** An employee's week by its days, with its approval. */
export default function EmployeeWeek({ route }: { route: { params?: { id?: number; day?: string } } }) {
  const userId = useSelector(({ panel }: RootState) => panel.user.id);
  const reloadCount = useSelector(({ panel }: RootState) => panel.timeEntry.reloadCount);
  const employeeId = route.params?.id ?? userId!;
  const week = useWeek(route.params?.day);
  const reply = useAnswer(() => EmployeeTimeService.fetchWeek('week', employeeId, week.first), {
    about: `${employeeId} ${week.first}`,
    reloadOn: reloadCount,
  });
  const tabs = useNavigation<any>();
  const open = useTap((day: string) => {
    // Without a tab for days beside it, the day opens on top.
    if (tabs.getState().routeNames.includes('EmployeeDayView')) tabs.navigate('EmployeeDayView', { day });
    else NavigationManager.panel.push('EmployeeTimeDayList', { id: employeeId, day });
  });
  const data = reply.answer?.data;
  const days = daysOfWeek(data?.detailWeekViewList);
  const status = data?.weeklyTimeSheetStatus ?? '';
  const statusText = strings.timeEntryApproveStatus[camelCase(status) as 'approved'];

  return (
    <ScrollView style={{ flex: 1 }}>
      <PeriodBar title={week.title} onMove={week.move} />
      {!reply.answer && <NotLoaded {...reply} />}
      {reply.answer && days.length > 0 && (
        <>
          <TimeSummary minutes={weekMinutes(data?.dailySummaryInfoList)}>
            <View>
              <Tag text={statusText} tagColor={colors[status] ?? 'orange'} />
            </View>
          </TimeSummary>
          <ApprovalButtons employeeId={employeeId} firstDay={week.first} week={reply.answer} />
        </>
      )}
      {days.map(({ day, items }) => (
        <TouchableOpacity
          key={day}
          accessibilityRole="button"
          onPress={() => open(day)}
          style={[cardStyles.row, { marginBottom: 10 }]}
        >
          <CardHeader
            title={showDay(day, true)}
            minutes={items.reduce((sum, item) => sum + item.totalWorkedTimeInMinutes, 0)}
          />
          <View style={{ gap: 1, backgroundColor: Colors.MONO_4 }}>
            {items.map((item, index) => (
              <EntryRow
                key={index}
                entry={{
                  projectName: item.projectName,
                  taskName: item.taskName,
                  buildingName: item.buildingName,
                  billableType: item.billableType,
                  approvalStatus: status,
                }}
                minutes={item.totalWorkedTimeInMinutes}
              />
            ))}
          </View>
        </TouchableOpacity>
      ))}
      {reply.answer && <ListFooter hasData={days.length > 0} />}
    </ScrollView>
  );
}
