/*
 * Shows one transaction of a lease as a list row titled with its transaction id. All possible
 * lines stand in one table in display order, and the render step drops those with a falsy value,
 * so the table needs no branches of its own.
 */
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { toAmount, toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { LeaseTransaction } from '../Lease';
import { Lease } from '../Lease';

/**
 * Looks a code up under its kind and falls back to the code itself when there is no text, so an
 * unknown one still shows. An empty or missing value is returned as it is, without a lookup.
 */
const textFor = (kind: string, value?: string | null) =>
  value && (getText(`filterValues.${kind}.${value}`) ?? value);

/** An amount; nothing for none or zero. */
const amount = (value?: number | null) => !!value && toAmount(value);

/**
 * `false` is allowed as a value so that `condition && text` can stand directly in a row.
 */
type Row = [label: string, value: string | number | null | undefined | false, isBold?: boolean];

type Props = { transaction: LeaseTransaction; isLast: boolean };

export function TransactionListItem({ transaction, isLast }: Props) {
  const labels = strings.leaseDetails.transactions;
  const refunds = strings.transaction.row;
  // `Number` turns null into 0 and undefined into NaN, and neither is above 0. The total hangs on
  // this too, so without tax both lines go.
  const hasTax = Number(transaction.taxAmount) > 0;
  // The payment method alone has a fallback text, so its line stays when the method is unknown. A
  // linked refund count of 0 is dropped just like a missing one.
  const rows: Row[] = [
    [labels.status, Lease.textForStatus(transaction.status)],
    [labels.type, textFor('transactionType', transaction.transactionType)],
    [labels.spaceName, transaction.spaceName],
    [labels.effectiveOn, toDateDisplayFormat(transaction.effectiveOn)],
    [labels.credit, amount(transaction.credit), true],
    [labels.debit, amount(transaction.debit), true],
    [labels.refId, transaction.referenceTransactionId],
    [refunds.paymentMethod, textFor('paymentMethod', transaction.paymentMethod) || strings.common.NA],
    [labels.taxAmount, hasTax && amount(transaction.taxAmount), true],
    [labels.totalAmount, hasTax && amount(transaction.totalAmount), true],
    [refunds.numberOfLinkedRefunds, transaction.linkedRefundsCount],
    [refunds.linkedRefundId, transaction.lastRefundLedgerEntryGeneratedId],
    [refunds.linkedRefundStatus, textFor('transactionStatus', transaction.lastRefundTransactionStatus)],
  ];
  return (
    <ListItem
      isLast={isLast}
      title={transaction.transactionId}
      rows={rows.map(
        ([title, value, isBold], index) =>
          !!value && <KeyValueRow key={index} title={title} value={value} isBold={isBold} />,
      )}
    />
  );
}
