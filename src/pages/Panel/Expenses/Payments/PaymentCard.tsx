import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { BillPaymentRow } from '../BillPayment';
import { textForPaymentMethod, textForPaymentStatus } from '../billTexts';
import { decimal } from '../money';

type Props = { payment: BillPaymentRow; isUnavailable?: boolean; onOpen?: () => void };

export function PaymentCard({ payment, isUnavailable, onOpen }: Props) {
  const labels = strings.billPayments.row;
  const rows = [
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
      rightItem={
        <>
          <StateTag
            label={labels.billPaymentStatus}
            state={payment.billPaymentStatus}
            text={textForPaymentStatus(payment.billPaymentStatus)}
          />
          {payment.totalAmount != null && (
            <KeyValueRow isAmount isBold value={`${decimal(payment.totalAmount).toFixed(2)}$`} />
          )}
        </>
      }
      rows={rows.map(([title, value]) => (
        <KeyValueRow key={title} isPlain={title !== labels.payorName} title={title} value={value} />
      ))}
    />
  );
}
