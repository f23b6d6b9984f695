import { View } from 'react-native';
import { CardColumn } from '#/components/cards/CardColumn';
import { ListItem } from '#/components/lists/ListItem';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { LeaseJson, LeasePermissions } from '#/pages/Panel/Lease/Lease';
import { Lease } from '#/pages/Panel/Lease/Lease';
import type { LeaseDeposit } from '../SecurityDeposit';
import { LeaseDeposits, SecurityDepositTransaction } from '../SecurityDeposit';
import { CreateDepositButton } from './CreateDepositButton';
import { useLastDeposit } from './DepositBoard';
import { DepositAmounts, DepositTags, Rows, TagRow } from './DepositRows';

function DepositItem({ deposit }: { deposit: LeaseDeposit }) {
  const labels = strings.securityDeposit.transaction.filters;
  const refunds = Number(deposit.linkedRefundsCount);
  const { lastRefundTransactionStatus: refund, paymentMethod, paymentType, enteredOn } = deposit;
  return (
    <ListItem
      isCard
      title={deposit.transactionId}
      rows={
        <>
          <DepositTags status={deposit.status} type={deposit.transactionType} />
          <DepositAmounts {...deposit} linkedRefundsCount={refunds} />
          <Rows
            of={[
              [labels.enteredBy, deposit.enteredBy],
              [labels.linkedRefundsCount, refunds > 0 ? refunds : null],
              [labels.lastRefundLedgerEntryGeneratedId, deposit.lastRefundLedgerEntryGeneratedId],
            ]}
          />
          {!!refund && (
            <TagRow
              label={labels.lastRefundTransactionStatus}
              tag={SecurityDepositTransaction.textAndColorForDepositStatus(refund)}
            />
          )}
          <Rows
            of={[
              [labels.referenceLedgerEntryGeneratedId, deposit.referenceTransactionId],
              [labels.enteredOn, enteredOn && toDateDisplayFormat(enteredOn)],
              [labels.employeeName, deposit.employeeName],
              [labels.tenantName, deposit.tenantName],
              [labels.paymentMethod, paymentMethod && getText(`enums.paymentMethod-${paymentMethod}`)],
              [labels.paymentType, paymentType && getText(`enums.paymentType-${paymentType}`)],
            ]}
          />
        </>
      }
    />
  );
}

/** The deposits of one lease, with the way to charge and to receive another. */
export default function LeaseDepositTab({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const reloadOn = useLastDeposit();
  const lease = useRecord<LeaseJson, LeasePermissions>(new DataService(Lease), id, { reloadOn });
  const { list, ...deposits } = useRecord<LeaseDeposit>(new DataService(LeaseDeposits), id, {
    isPart: true,
    reloadOn,
  });
  if (!lease.data) return <NotLoaded {...lease} />;
  if (!list) return <NotLoaded {...deposits} />;

  const { permissions } = lease;
  return (
    <View style={{ flex: 1 }}>
      <CardColumn>
        <View style={{ gap: 10, paddingTop: 10 }}>
          {list.map((deposit, index) => (
            <DepositItem key={deposit.transactionId ?? index} deposit={deposit} />
          ))}
        </View>
        {!list.length && (
          <Text style={{ textAlign: 'center', marginTop: 60 }}>{strings.errors.noDataAvailable}</Text>
        )}
      </CardColumn>
      <CreateDepositButton
        leaseId={id}
        canCreateDepositCharge={permissions?.canAddSecurityDepositCharges}
        canAddDepositPayment={
          lease.data.depositBalance !== 0 &&
          permissions?.canEditLease &&
          permissions.canAddSecurityDepositPayments
        }
      />
    </View>
  );
}
