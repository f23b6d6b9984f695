import { View } from 'react-native';
import { Card } from '#/components/cards/Card';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { toCurrency, toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { EmployeeJson } from '../Employee';

/** How much an employee works, and at which rates. The server keeps back what the viewer may not know. */
export function TimeManagement({ setting }: { setting: EmployeeJson['userTimeTrackingSetting'] }) {
  const { placeholder } = useAppTheme().colors;
  const texts = strings.employeeDetail.generalInfo;
  const perHour = (rate?: number | null) => `${toCurrencyWithDollar(rate)} ${texts.perHour}`;
  const {
    timeTrackingAvailableWorkHoursPerWeek: hours,
    timeTrackingCostPerHour: cost,
    timeTrackingBillPricePerHourToOwner: price,
  } = setting ?? {};
  const lines = [
    {
      figure: hours,
      title: `${texts.capacity} ${toCurrency(hours)} ${texts.hoursPerWeek.trim()}`,
      notes: [texts.capacityDescription],
    },
    {
      figure: cost,
      title: `${texts.costRate} ${perHour(cost)}`,
      notes: [texts.costRateDescription, texts.onlyAdminCanSee],
    },
    {
      figure: price,
      title: texts.defaultBillingRate,
      notes: [`${texts.billableToOwner} ${perHour(price)}`],
    },
  ].filter(({ figure }) => figure != null);
  if (!lines.length) return null;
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
