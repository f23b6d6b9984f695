import { ListItem } from '#/components/lists/ListItem';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { FilterProperty } from '#/core/filters/FilterProperty';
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
      listViewName={FilterProperty.ListViewNames.securityDepositTransactions}
      renderItem={({ item, isUnavailable, onOpen }) => {
        const labels = strings.securityDeposit.transaction.filters;
        const { buildings, units, parkings, storages, lastRefundTransactionStatus: refund } = item;
        return (
          <ListItem
            isCard
            isUnavailable={isUnavailable}
            title={item.transactionId}
            callBackHandler={onOpen}
            rows={
              <>
                <DepositTags status={item.transactionStatus} type={item.depositTransactionType} />
                {[...buildings, ...units, ...parkings, ...storages].length > 0 && (
                  <SpacesRow buildings={buildings} units={units} parking={parkings} storages={storages} />
                )}
                <DepositAmounts {...item} />
                <Rows
                  of={[
                    [labels.buildingOwnerNames, item.buildingOwnerNames.join(', ')],
                    [
                      labels.buildingOwnerTypes,
                      item.buildingOwnerTypes
                        .map((type: string) => getText(`filterValues.buildingOwnerType.${type}`) ?? type)
                        .join(', '),
                    ],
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
