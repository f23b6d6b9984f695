import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';

type Props = { billDate?: string | null; dueDate?: string | null };

export function BillDateDueDate({ billDate, dueDate }: Props) {
  const dates = [
    [strings.billCreate.billingDate, billDate],
    [strings.billCreate.dueDate, dueDate],
  ] as const;
  return (
    <View style={{ flexDirection: 'row', gap: 10 }}>
      {dates.map(([label, date]) => (
        <View key={label} style={{ flex: 1 }}>
          <Text style={{ color: Colors.MONO_2 }}>{label}</Text>
          <Text style={{ color: Colors.MONO_1 }}>{toDateDisplayFormat(date)}</Text>
        </View>
      ))}
    </View>
  );
}
