import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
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
    [labels.datePaid, toDateDisplayFormat(payment.datePaid)],
    [labels.paymentMethod, textForPaymentMethod(payment.paymentMethod)],
  ] as const;
  return (
    <ListItem
      isCard
      title={payment.billPaymentName}
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      rows={rows.map(([title, value]) => !!value && <KeyValueRow key={title} title={title} value={value} />)}
      rightItem={
        payment.totalAmount != null && (
          <Text style={{ fontSize: 16, fontWeight: '700' }}>{decimal(payment.totalAmount).toFixed(2)}$</Text>
        )
      }
    />
  );
}
