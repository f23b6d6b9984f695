import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { ListItem } from '#/components/lists/ListItem';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { SecurityDepositBalance } from '../SecurityDeposit';
import { SignedAmount } from '../SignedAmount';
import { DepositList } from './DepositList';
import { Rows } from './DepositRows';

/** What is held and still owed as the deposit of every lease. */
export default function DepositBalanceList() {
  return (
    <DepositList
      of={SecurityDepositBalance}
      renderItem={({ item, isUnavailable, onOpen }) => {
        const labels = strings.balance.row;
        const { depositStatus, buildings, units, parkings, storages, moveInDate, moveOutDate } = item;
        const { depositOwning, depositHolding } = strings.securityDeposit.balance.row;
        return (
          <ListItem
            isCard
            isUnavailable={isUnavailable}
            title={item.leaseAgreementName}
            rightItem={
              !!depositStatus && (
                <Tag
                  label={labels.balanceStatus}
                  text={SecurityDepositBalance.textForDepositStatus(depositStatus)}
                  tagColor={depositStatus === 'Outstanding' ? 'red' : 'blue'}
                />
              )
            }
            callBackHandler={onOpen}
            rows={
              <>
                <FactLine wraps>
                  <SignedAmount isAmount={false} title={depositOwning} amount={item.depositOutsandingToday} />
                  <SignedAmount title={depositHolding} amount={item.depositHoldingToday} />
                </FactLine>
                <KeyValueRow
                  title={labels.leaseStatus}
                  value={SecurityDepositBalance.textForLeaseStatus(
                    item.leaseAgreementStatus,
                    item.leaseAgreementSubStatus,
                  )}
                />
                <KeyValueRow isPlain title={labels.tenants} value={item.tenants.join(', ')} />
                <Rows
                  of={[
                    [labels.moveInDate, moveInDate && toDateDisplayFormat(moveInDate)],
                    [labels.moveOutDate, moveOutDate && toDateDisplayFormat(moveOutDate)],
                  ]}
                />
                <SpacesRow buildings={buildings} units={units} parking={parkings} storages={storages} />
              </>
            }
          />
        );
      }}
    />
  );
}
