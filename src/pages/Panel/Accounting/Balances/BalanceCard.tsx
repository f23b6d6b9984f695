import { FactLine, InRow } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { Colors } from '#/components/theme/Colors';
import { getTimeRange, toAmount, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { BalanceRow } from '../Balance';
import { Balance } from '../Balance';

/** An amount that stands out; red when it is below zero. */
export const AmountRow = ({
  title,
  amount,
  none = strings.common.NA,
  ...row
}: {
  title: string;
  amount?: number | null;
  none?: string;
  isPlain?: boolean;
  isAmount?: boolean;
}) => (
  <KeyValueRow
    isAmount
    {...row}
    title={title}
    value={amount ? toAmount(amount) : none}
    isBold={!!amount}
    valueColor={amount && amount < 0 ? Colors.red : undefined}
  />
);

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
          <AmountRow isPlain title={labels.balanceToday} amount={balance.balanceToday} />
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
            <AmountRow title={labels.receivedMonthToDate} amount={balance.receivedMonthToDate} none="" />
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
