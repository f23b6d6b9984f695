import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { hoursToHMM, toCurrencyWithDollar } from '#/core/formats';

type Props = {
  title: string;
  /** Without it the row is the title of those below. */
  amount?: number | '';
  hours?: number | '' | null;
  isTotal?: boolean;
};

/** A line of a project's summary. */
export function SummaryRow({ title, amount, hours, isTotal }: Props) {
  const isHeading = typeof amount !== 'number';
  const fontWeight = isTotal || isHeading ? '600' : '400';
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 10,
        paddingTop: isHeading ? 14 : 6,
        paddingBottom: 6,
        borderBottomWidth: isHeading ? 0 : 0.5,
        borderColor: Colors.warmerGrey,
      }}
    >
      <Text style={{ flex: 1, fontWeight, fontSize: isHeading ? 18 : 16 }}>{title}</Text>
      {typeof hours === 'number' && <Text style={{ color: Colors.MONO_2 }}>{hoursToHMM(hours)}h</Text>}
      {!isHeading && (
        <Text style={{ minWidth: 85, textAlign: 'right', fontWeight }}>{toCurrencyWithDollar(amount)}</Text>
      )}
    </View>
  );
}
