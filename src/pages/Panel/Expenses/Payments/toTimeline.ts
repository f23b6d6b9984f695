import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { BillPaymentEvent } from '../BillPayment';
import { textForPaymentMethod } from '../billTexts';
import { decimal } from '../money';

/** What happened to a payment, in the server's order. */
export const toTimeline = (events: BillPaymentEvent[]) =>
  events.map(({ event, eventTime, userName, additionalData }) => {
    const labels = strings.billPayments.row;
    const { TotalAmount, PaymentMethod, ChequeNumber, DatePaid, InternalNotes } = additionalData ?? {};
    const rows = [
      { key: labels.history.author, value: userName },
      { key: labels.totalAmount, value: TotalAmount && `${decimal(TotalAmount).toFixed(2)}$` },
      { key: labels.paymentMethod, value: textForPaymentMethod(PaymentMethod) },
      { key: labels.chequeNumber, value: ChequeNumber },
      { key: labels.datePaid, value: toDateDisplayFormat(DatePaid) },
      { key: labels.internalNotes, value: InternalNotes, isHtml: true },
    ];
    return {
      isNew: event === 'Created',
      title: getText(`billPayments.row.event.${event}`) ?? '',
      date: toDateDisplayFormat(eventTime, 'LL HH:mm'),
      content: rows.filter(({ value }) => value),
    };
  });
