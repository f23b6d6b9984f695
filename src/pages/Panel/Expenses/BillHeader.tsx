import { View } from 'react-native';
import { DotItem } from '#/components/labels/DotItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { BillRow } from './Bill';
import { BillSubStatusTag } from './BillSubStatusTag';
import { textForBillStatus } from './billTexts';

type Props = {
  item: Partial<
    Pick<
      BillRow,
      'billStatus' | 'billSubStatus' | 'billNumber' | 'totalAmount' | 'amountOwing' | 'relatedBillNumber'
    >
  >;
  /** Adds what is still owed, and the bill that this one belongs to. */
  isShowOwnAmount?: boolean;
};

const dots: Record<string, string> = { NotPaid: 'red', PartiallyPaid: Colors.orange_2, Paid: Colors.green };

/** The status of a bill, its number and its amounts. */
export function BillHeader({ item, isShowOwnAmount }: Props) {
  const line = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;
  const related = item.relatedBillNumber && `${strings.bills.billData.refBill} ${item.relatedBillNumber}`;
  return (
    <View style={{ gap: 4 }}>
      <View style={line}>
        <DotItem color={dots[item.billStatus ?? ''] ?? Colors.grey} />
        <Text style={{ color: Colors.MONO_2 }}>{textForBillStatus(item.billStatus)}</Text>
        <BillSubStatusTag billSubStatus={item.billSubStatus} />
      </View>
      <View style={line}>
        <Text style={{ flex: 1, fontSize: 16, fontWeight: '700', color: Colors.governorBay }}>
          {item.billNumber}
        </Text>
        <Text style={{ fontSize: 16, fontWeight: '700', color: Colors.MONO_1 }}>
          {toCurrencyWithDollar(item.totalAmount)}
        </Text>
      </View>
      {isShowOwnAmount && (
        <View style={line}>
          <Text style={{ flex: 1, fontWeight: '700', color: Colors.MONO_2 }}>{related}</Text>
          <Text style={{ fontWeight: '600', color: Colors.MONO_2 }}>
            {toCurrencyWithDollar(item.amountOwing)}
          </Text>
        </View>
      )}
    </View>
  );
}
