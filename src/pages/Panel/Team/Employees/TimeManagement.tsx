import { View } from 'react-native';
import { Card } from '#/components/cards/Card';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { toCurrency, toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { EmployeeJson } from '../Employee';

/** How much an employee works, and at which rates. */
export function TimeManagement({ setting }: { setting: EmployeeJson['userTimeTrackingSetting'] }) {
  const { placeholder } = useAppTheme().colors;
  const texts = strings.employeeDetail.generalInfo;
  const perHour = (rate?: number | null) => `${toCurrencyWithDollar(rate)} ${texts.perHour}`;
  const lines = [
    {
      title: `${texts.capacity} ${toCurrency(setting?.timeTrackingAvailableWorkHoursPerWeek)} ${texts.hoursPerWeek.trim()}`,
      notes: [texts.capacityDescription],
    },
    {
      title: `${texts.costRate} ${perHour(setting?.timeTrackingCostPerHour)}`,
      notes: [texts.costRateDescription, texts.onlyAdminCanSee],
    },
    {
      title: texts.defaultBillingRate,
      notes: [`${texts.billableToOwner} ${perHour(setting?.timeTrackingBillPricePerHourToOwner)}`],
    },
  ];
  const content = (
    <View style={{ gap: 12, paddingVertical: 8 }}>
      {lines.map(({ title, notes }) => (
        <View key={title} style={{ gap: 2 }}>
          <Text style={{ fontWeight: '600' }}>{title}</Text>
          {notes.map((note) => (
            <Text key={note} style={{ color: placeholder }}>
              {note}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
  return <Card title={texts.timeManagement} data={[{ render: () => content }]} />;
}
