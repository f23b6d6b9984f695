import { KeyValueRow } from '#/components/cards/KeyValueRow';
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
      rows={
        <>
          <KeyValueRow title={labels.status} value={Transaction.textForStatus(item.transactionStatus)} />
          <KeyValueRow title={labels.leaseName} value={item.leaseAgreementName} />
          <KeyValueRow
            title={labels.transactionType}
            value={Transaction.textForTransactionType(item.transactionType)}
          />
          {!!credit && <KeyValueRow title={labels.credit} value={toAmount(credit)} isBold />}
          {!!debit && <KeyValueRow title={labels.debit} value={toAmount(debit)} isBold />}
          <KeyValueRow title={labels.effectiveOn} value={toDateDisplayFormat(item.effectiveOn)} />
          {buildings.length > 0 && <KeyValueRow title={labels.buildings} value={buildings.join(', ')} />}
          {[...units, ...parkings, ...storages].length > 0 && (
            <SpacesRow units={units} parking={parkings} storages={storages} />
          )}
          {!!item.tenantName && <KeyValueRow title={labels.tenantName} value={item.tenantName} />}
          {!!paymentMethod && (
            <KeyValueRow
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
