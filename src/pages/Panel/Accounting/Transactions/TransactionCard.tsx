import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { toAmount, toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { TransactionRow } from '../Transaction';
import { Transaction } from '../Transaction';

export function TransactionCard({ item }: ListRowProps<TransactionRow>) {
  const labels = strings.transaction.row;
  const { buildings, units, parkings, storages, credit, debit, paymentMethod } = item;
  const refund = item.lastRefundTransactionStatus;
  return (
    <ListItem
      isCard
      title={item.transactionId}
      rightItem={
        <>
          <StateTag
            label={labels.status}
            state={item.transactionStatus}
            text={Transaction.textForStatus(item.transactionStatus)}
          />
          {!!credit && <KeyValueRow title={labels.credit} value={toAmount(credit)} isBold isAmount />}
          {!!debit && <KeyValueRow title={labels.debit} value={toAmount(debit)} isBold isAmount />}
        </>
      }
      rows={
        <>
          <KeyValueRow isPlain title={labels.leaseName} value={item.leaseAgreementName} />
          <KeyValueRow
            isPlain
            title={labels.transactionType}
            value={Transaction.textForTransactionType(item.transactionType)}
          />
          <KeyValueRow title={labels.effectiveOn} value={toDateDisplayFormat(item.effectiveOn)} />
          <KeyValueRow isPlain title={labels.buildings} value={buildings.join(', ')} />
          <SpacesRow units={units} parking={parkings} storages={storages} />
          <KeyValueRow isPlain title={labels.tenantName} value={item.tenantName} />
          {!!paymentMethod && (
            <KeyValueRow
              isPlain
              title={labels.paymentMethod}
              value={getText(`filterValues.paymentMethod.${paymentMethod}`) ?? paymentMethod}
            />
          )}
          {!!item.linkedRefundsCount && (
            <KeyValueRow title={labels.numberOfLinkedRefunds} value={item.linkedRefundsCount} />
          )}
          {!!item.lastRefundLedgerEntryGeneratedId && (
            <KeyValueRow title={labels.linkedRefundId} value={item.lastRefundLedgerEntryGeneratedId} />
          )}
          {!!refund && (
            <KeyValueRow
              title={labels.linkedRefundStatus}
              value={getText(`filterValues.transactionStatus.${refund}`) ?? refund}
            />
          )}
        </>
      }
    />
  );
}
