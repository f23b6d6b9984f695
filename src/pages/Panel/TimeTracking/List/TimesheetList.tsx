import { sumBy } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { cardStyles } from '#/components/cards/cardStyles';
import { SearchList } from '#/components/lists/SearchList';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { readDate } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { ApprovalBar } from '../ApprovalBar';
import { CardHeader } from '../CardHeader';
import { EmployeeHours } from '../EmployeeHours';
import { PeriodBar } from '../PeriodBar';
import type { TimesheetLine, TimesheetRow } from '../TeamTime';
import { Timesheet } from '../TeamTime';
import { TimeSummary } from '../TimeSummary';
import { useTotals } from '../useTotals';
import { useWeek } from '../useWeek';
import { ExportTimesheet } from './ExportTimesheet';

/** The timesheets of a week, each of which can be exported. */
export default function TimesheetList() {
  const isManager = useSelector(({ global }: RootState) => global.setIsManagerInAtLeastOneProject);
  const reloadCount = useSelector(({ panel }: RootState) => panel.timeEntry.reloadCount);
  const [view, setView] = useState<'DatesView' | 'EmployeeView'>(isManager ? 'DatesView' : 'EmployeeView');
  const service = new DataService(Timesheet(view), useLoader());
  const week = useWeek();
  const [totals, setTotals] = useTotals(week.first);
  const [exported, setExported] = useState<number>();
  const show = (day: string) => readDate(day).format('ll');
  const isByDate = view === 'DatesView';

  return (
    <>
      <SearchList<TimesheetRow>
        key={view}
        service={service}
        additionalFilters={[week.filter]}
        shouldResync={reloadCount}
        updateSummaryBoard={setTotals}
        isUsingNewFilters
        isCardItem
        plusHeader={
          <>
            <PeriodBar title={week.title} onMove={week.move} />
            <TimeSummary minutes={totals?.workedTimeInMinutes}>
              <ApprovalBar time={totals} />
            </TimeSummary>
            {isManager && (
              <SegmentedControlTabWithIcon
                values={[strings.common.date, strings.common.employee]}
                selectedIndex={isByDate ? 0 : 1}
                onTabPress={(index) => setView(index ? 'EmployeeView' : 'DatesView')}
                containerStyle={{ margin: 10 }}
              />
            )}
          </>
        }
        renderItem={({ item }) => {
          const lines: TimesheetLine[] = isByDate
            ? (item.workedHoursSubList ?? [])
            : [{ ...item, employeeId: item.id }];
          return (
            <View style={cardStyles.row}>
              <CardHeader
                title={`${show(week.first)} – ${show(week.last)}`}
                minutes={sumBy(lines, ({ workedTimeInMinutes }) => workedTimeInMinutes ?? 0)}
              />
              {lines.map((line) => (
                <View
                  key={line.employeeId}
                  style={{
                    flexDirection: 'row',
                    alignItems: 'center',
                    paddingTop: 4,
                    paddingLeft: 12,
                    borderTopWidth: 1,
                    borderTopColor: Colors.MONO_4,
                  }}
                >
                  <View style={{ flex: 1 }}>
                    <EmployeeHours line={line} />
                  </View>
                  <IconButton
                    icon="download"
                    iconColor={Colors.governorBay}
                    accessibilityLabel={`${strings.owners.export}: ${line.employeeName}`}
                    onPress={() => setExported(line.employeeId)}
                  />
                </View>
              ))}
            </View>
          );
        }}
      />
      {exported && (
        <ExportTimesheet
          employeeId={exported}
          firstDay={week.first}
          onDismiss={() => setExported(undefined)}
        />
      )}
    </>
  );
}
