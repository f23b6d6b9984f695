import { FactLine, InRow } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { getTimeRange, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { BalanceRow } from '../Balance';
import { Balance } from '../Balance';
import { SignedAmount } from '../SignedAmount';

export function BalanceCard({
  item: balance,
  isUnavailable,
  onOpen,
}: ListRowProps<BalanceRow> & { onOpen?: () => void }) {
  const labels = strings.balance.row;
  const { buildings, units, parkings, storages, moveInDate, moveOutDate } = balance;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={balance.leaseAgreementName}
      rightItem={
        <>
          <StateTag
            label={labels.balanceStatus}
            state={balance.balanceStatus}
            text={Balance.textForBalanceStatus(balance.balanceStatus)}
          />
          <SignedAmount isPlain title={labels.balanceToday} amount={balance.balanceToday} />
        </>
      }
      callBackHandler={onOpen}
      rows={
        <>
          <FactLine>
            <KeyValueRow
              isPlain
              title={labels.leaseStatus}
              value={Balance.textForLeaseStatus(
                balance.leaseAgreementStatus,
                balance.leaseAgreementSubStatus,
              )}
            />
            <SpacesRow buildings={buildings} units={units} parking={parkings} storages={storages} />
          </FactLine>
          <FactLine>
            <KeyValueRow isPlain title={labels.tenants} value={balance.tenants.join(', ')} />
            <SignedAmount title={labels.receivedMonthToDate} amount={balance.receivedMonthToDate} none="" />
          </FactLine>
          <InRow value="whole">
            <KeyValueRow isPlain title={labels.period} value={getTimeRange(balance.start, balance.end)} />
          </InRow>
          <KeyValueRow title={labels.moveInDate} value={toDateDisplayFormat(moveInDate)} />
          <KeyValueRow title={labels.moveOutDate} value={toDateDisplayFormat(moveOutDate)} />
        </>
      }
    />
  );
}
