import { View } from 'react-native';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { BillPaymentRow } from '../BillPayment';
import { textForPaymentMethod, textForPaymentStatus } from '../billTexts';
import { decimal } from '../money';

type Props = { payment: BillPaymentRow; isUnavailable?: boolean; onOpen?: () => void };

export function PaymentCard({ payment, isUnavailable, onOpen }: Props) {
  const labels = strings.billPayments.row;
  const rows = [
    [labels.billPaymentStatus, textForPaymentStatus(payment.billPaymentStatus)],
    [labels.payeeName, payment.payeeName],
    [labels.expenseCategoryName, payment.expenseCategoryName],
    [labels.payorName, payment.payorName],
    [labels.building, payment.building],
  ] as const;
  return (
    <ListItem
      isCard
      title={payment.billPaymentName}
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      rows={rows.map(([title, value]) => !!value && <KeyValueRow key={title} title={title} value={value} />)}
      rightDetails={
        <View style={{ maxWidth: '35%', marginLeft: 10, alignItems: 'flex-end', gap: 4 }}>
          <Text style={{ color: Colors.MONO_2, textAlign: 'right' }}>
            {toDateDisplayFormat(payment.datePaid)}
          </Text>
          {payment.totalAmount != null && (
            <Text style={{ fontWeight: '700' }}>{decimal(payment.totalAmount).toFixed(2)}$</Text>
          )}
          <Text style={{ textAlign: 'right' }}>{textForPaymentMethod(payment.paymentMethod)}</Text>
        </View>
      }
    />
  );
}
