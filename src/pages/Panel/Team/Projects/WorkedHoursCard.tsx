import { View } from 'react-native';
import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm, toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { WorkedHoursRow } from '../Project';

/** What somebody worked for a project, or what a task took, and how much of it is billable. */
export function WorkedHoursCard({ hours, name }: { hours: WorkedHoursRow; name?: string | null }) {
  const texts = strings.teamTime.project.summary;
  const billable = hours.billableWorkedTimeInHours ?? 0;
  const all = billable + (hours.nonBillableWorkedTimeInHours ?? 0);
  const time = (minutes?: number | null) => `${numberToHhMm(minutes ?? 0)} ${strings.common.Hours}`;
  return (
    <ListItem
      isCard
      title={name}
      rightItem={<Text>{numberToHhMm(hours.workedTimeInMinutes ?? 0)}</Text>}
      rows={
        <>
          <FactLine>
            <KeyValueRow value={hours.employeeTitle} />
            <KeyValueRow isAmount value={toCurrencyWithDollar(hours.workedHoursCost)} />
          </FactLine>
          <KeyValueRow title={texts.billableToOwner} value={time(hours.billableToOwnerWorkedTimeInMinutes)} />
          <KeyValueRow title={texts.nonBillable} value={time(hours.nonBillableWorkedTimeInMinutes)} />
        </>
      }
      bottomItem={
        <View
          style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 }}
        >
          <Text style={{ flexShrink: 1, fontSize: 13, lineHeight: 20, color: Colors.label }}>
            {texts.billedAndBillableHour}
          </Text>
          <View
            style={{
              width: 120,
              height: 12,
              borderRadius: 6,
              overflow: 'hidden',
              backgroundColor: Colors.warmerGrey,
            }}
          >
            <View
              style={{ width: `${all && (100 * billable) / all}%`, height: 12, backgroundColor: '#60DBB3' }}
            />
          </View>
        </View>
      }
    />
  );
}
