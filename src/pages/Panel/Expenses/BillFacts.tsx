import { Icon } from 'react-native-paper';
import { FactLine, factText } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { BillRow } from './Bill';
import { BillStatusTag } from './BillStatusTag';
import { BillSubStatusTag } from './BillSubStatusTag';

/** Beside the number of a bill: how far it is paid, and its total. */
export const BillHead = ({ item }: { item: Partial<BillRow> }) => (
  <>
    <BillStatusTag status={item.billStatus} />
    <KeyValueRow isAmount isBold value={toCurrencyWithDollar(item.totalAmount)} />
  </>
);

/** What every row of a bill says first. */
export function BillFacts({ item }: { item: Partial<BillRow> }) {
  const { payorName, payeeName } = strings.billPayments.row;
  const { billingDate, dueDate } = strings.billCreate;
  const { billSubStatus, relatedBillNumber } = item;
  return (
    <>
      {!!billSubStatus && billSubStatus !== 'None' && (
        <KeyValueRow viewValue={<BillSubStatusTag billSubStatus={billSubStatus} />} />
      )}
      <KeyValueRow value={relatedBillNumber && `${strings.bills.billData.refBill} ${relatedBillNumber}`} />
      <FactLine>
        <KeyValueRow isPlain title={payorName} value={item.payorName} />
        <KeyValueRow
          isPlain
          title={payeeName}
          viewValue={
            <>
              <Icon source="arrow-right" size={16} color={Colors.label} />
              <Text numberOfLines={1} style={[factText, { marginLeft: 8 }]}>
                {item.payeeName}
              </Text>
            </>
          }
        />
        <KeyValueRow isAmount value={toCurrencyWithDollar(item.amountOwing)} />
      </FactLine>
      <KeyValueRow isPlain title={billingDate} value={toDateDisplayFormat(item.billingDate)} />
      <KeyValueRow title={dueDate} value={toDateDisplayFormat(item.dueDate)} />
    </>
  );
}
