import { ScrollView } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useTap } from '#/components/buttons/useTap';
import { GenericCard } from '#/components/cards/GenericCard';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { PullToRefresh } from '#/components/loading/PullToRefresh';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import { DepositSummary } from '../DepositSummary';
import type { TenantLease, TenantLeasePermissions } from '../LeaseForTenant';
import { groupTransactions, LeaseForTenant } from '../LeaseForTenant';
import { LeaseSummary } from '../LeaseSummary';
import { TransactionsCard } from './TransactionsCard';

/** One lease of the tenant, with its payments and charges. */
export default function TenantLeaseDetail({ route: { params } }: { route: { params: { id: number } } }) {
  const record = useRecord<TenantLease, TenantLeasePermissions>(new DataService(LeaseForTenant), params.id);
  const setUp = useTap(() => NavigationManager.panel.goTo('Leases'));
  const { data: lease, permissions = {} } = record;
  if (!lease) return <NotLoaded {...record} />;

  const { forTenant, autoPayment } = strings.leaseDetails;
  const { recentPayments, recentCharges, history } = groupTransactions(lease);
  const isOwing = (lease.depositBalance ?? 0) > 0;
  const hasDeposit = isOwing || (lease.depositHoldingBalance ?? 0) > 0;
  const deposit = permissions.isEnableSecurityDepositOnTenantPortal && hasDeposit && (
    <GenericCard title={forTenant.securityDeposit}>
      <DepositSummary lease={lease} {...permissions} />
    </GenericCard>
  );
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
      refreshControl={<PullToRefresh reload={record.reload} />}
    >
      {isOwing && deposit}
      <GenericCard title={forTenant.lease}>
        <LeaseSummary lease={lease} />
      </GenericCard>
      {lease.onlinePaymentsEnabled && permissions.isWalletEnabled && !lease.isRecurringPaymentSetup && (
        <GenericCard title={autoPayment.automaticPaymentDetails}>
          <Text style={{ color: Colors.error }}>{autoPayment.autoPaymentNotEnable}</Text>
          <Text style={{ color: Colors.label }}>{autoPayment.payRendOnTime}</Text>
          <PrimaryButton title={autoPayment.setUpAutoPayment} onPress={setUp} />
        </GenericCard>
      )}
      {!isOwing && deposit}
      <TransactionsCard title={forTenant.recentPayments} entries={recentPayments} leaseId={lease.id} />
      <TransactionsCard
        title={forTenant.recentCharges}
        entries={recentCharges.slice(0, 5)}
        leaseId={lease.id}
      />
      <TransactionsCard title={forTenant.history} entries={history} leaseId={lease.id} />
      <ListFooter />
    </ScrollView>
  );
}
