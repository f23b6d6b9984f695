import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Facts, InRow } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { SearchList } from '#/components/lists/SearchList';
import { numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { ApprovalBar } from '../ApprovalBar';
import { EmployeeHours } from '../EmployeeHours';
import { PeriodBar } from '../PeriodBar';
import type { TeamTimeRow } from '../TeamTime';
import { TeamTime } from '../TeamTime';
import { TimeSummary } from '../TimeSummary';
import { useTotals } from '../useTotals';
import { useWeek } from '../useWeek';

/** What each employee has worked in a week. */
export default function TeamTimeList() {
  const service = new DataService(TeamTime, useLoader());
  const reloadCount = useSelector(({ panel }: RootState) => panel.timeEntry.reloadCount);
  const week = useWeek();
  const [totals, setTotals] = useTotals(week.first);
  const texts = strings.teamTime.project.summary;
  const open = useTap(({ id, employeeName }: TeamTimeRow) =>
    NavigationManager.panel.push('EmployeeTimeDayAndWeekList', { id, name: employeeName, day: week.day }),
  );
  const hours = (minutes?: number | null) => `${numberToHhMm(minutes ?? 0)} ${strings.common.Hours}`;
  return (
    <SearchList<TeamTimeRow>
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
        </>
      }
      renderItem={({ item }) => (
        <TouchableOpacity accessibilityRole="button" onPress={() => open(item)} style={cardStyles.row}>
          <View style={{ paddingHorizontal: 12, paddingVertical: 8 }}>
            <EmployeeHours line={item} />
            <InRow value="cut">
              <Facts>
                <KeyValueRow
                  title={texts.billableToOwner}
                  value={hours(item.billableToOwnerWorkedTimeInMinutes)}
                />
                <KeyValueRow title={texts.nonBillable} value={hours(item.nonBillableWorkedTimeInMinutes)} />
              </Facts>
            </InRow>
          </View>
        </TouchableOpacity>
      )}
    />
  );
}
