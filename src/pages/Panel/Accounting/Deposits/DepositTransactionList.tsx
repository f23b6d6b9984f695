import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { SecurityDepositTransaction } from '../SecurityDeposit';
import { DepositList } from './DepositList';
import { DepositAmounts, DepositTags, Rows } from './DepositRows';

/** The deposit charges and payments of all leases, with their refunds and what was withheld. */
export default function DepositTransactionList() {
  return (
    <DepositList
      of={SecurityDepositTransaction}
      renderItem={({ item, isUnavailable, onOpen }) => {
        const labels = strings.securityDeposit.transaction.filters;
        const { buildings, units, parkings, storages, lastRefundTransactionStatus: refund } = item;
        return (
          <ListItem
            isCard
            isUnavailable={isUnavailable}
            title={item.transactionId}
            rightItem={<DepositTags status={item.transactionStatus} type={item.depositTransactionType} />}
            callBackHandler={onOpen}
            rows={
              <>
                <SpacesRow buildings={buildings} units={units} parking={parkings} storages={storages} />
                <DepositAmounts {...item} />
                <KeyValueRow
                  isPlain
                  title={labels.buildingOwnerNames}
                  value={item.buildingOwnerNames.join(', ')}
                />
                <KeyValueRow
                  isPlain
                  title={labels.buildingOwnerTypes}
                  value={item.buildingOwnerTypes
                    .map((type: string) => getText(`filterValues.buildingOwnerType.${type}`) ?? type)
                    .join(', ')}
                />
                <Rows
                  of={[
                    [labels.enteredBy, item.enteredBy],
                    [labels.enteredOn, item.enteredOn && toDateDisplayFormat(item.enteredOn)],
                    [labels.linkedRefundsCount, item.linkedRefundsCount],
                    [labels.lastRefundLedgerEntryGeneratedId, item.lastRefundLedgerEntryGeneratedId],
                    [
                      labels.lastRefundTransactionStatus,
                      refund && (getText(`filterValues.transactionStatus.${refund}`) ?? refund),
                    ],
                  ]}
                />
              </>
            }
          />
        );
      }}
    />
  );
}
