import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useTap } from '#/components/buttons/useTap';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dateObjectToYYYYMMDDString, toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { useNow } from '#/frame/useNow';
import type { TenantLease, TenantTransaction } from './LeaseForTenant';
import { getFormattedSpaces } from './LeaseForTenant';
import { openTransaction, pageOf } from './openTransaction';
import { billingDayText, getPaymentButtonText, lastTransactionOf } from './paymentTexts';
import { isRecent, recentDate } from './recentDate';

const grey = { color: Colors.label };
const title = { fontSize: 18, fontWeight: '700', color: Colors.mountainMeadowOne } as const;

/** The money of one lease: last transaction, balance, automatic payments, and the way to pay. */
export function LeaseSummary({ lease }: { lease: TenantLease }) {
  const pay = useTap(() => NavigationManager.panel.goTo('Leases'));
  const last = lastTransactionOf(lease);
  const texts = strings.tenantDashboard;
  const hasBalance = lease.isTrackBalance || lease.isLeaseAgreementImportedFromHopem;
  const config = lease.isRecurringPaymentSetup ? lease.effectiveRentRecurringPaymentConfig : null;
  const end = config?.recurringPaymentBillingEnd;
  return (
    <View style={{ gap: 10 }}>
      <Text style={title}>{getFormattedSpaces(lease)}</Text>
      {!last && (
        <Text style={grey}>
          {lease.onlinePaymentsEnabled ? texts.firstPayment : texts['no-transactions-yet']}
        </Text>
      )}
      {last && !lease.isTrackBalance && <LastTransaction transaction={last} leaseId={lease.id} />}
      {hasBalance && <Balance lease={lease} />}
      {config && (
        <View>
          <Separator styles={{ marginBottom: 10 }} />
          <Text style={grey}>{texts['automatic-payments']}</Text>
          <Text style={{ fontSize: 18 }}>{toCurrencyWithDollar(config.amount)}</Text>
          {!!config.monthlyBillingDay && <Text>{billingDayText(config.monthlyBillingDay)}</Text>}
          {end && (
            <Text style={grey}>
              {`${texts['final-billing-date']} ${toDateDisplayFormat(dateObjectToYYYYMMDDString(end), 'LL')}`}
            </Text>
          )}
        </View>
      )}
      {lease.isTrackBalance && (lease.balanceToday ?? 0) < 0 && (
        <View
          style={{
            flexDirection: 'row',
            gap: 10,
            padding: 10,
            borderRadius: 5,
            backgroundColor: Colors.MONO_4,
          }}
        >
          <Icon source="information-outline" size={20} color={Colors.label} />
          <Text style={{ flex: 1 }}>{texts.overpaid}</Text>
        </View>
      )}
      {lease.onlinePaymentsEnabled && <PrimaryButton title={getPaymentButtonText(lease)} onPress={pay} />}
    </View>
  );
}

function LastTransaction({ transaction, leaseId }: { transaction: TenantTransaction; leaseId: number }) {
  const open = useTap(() => openTransaction(transaction, leaseId, 'InsurancePolicyReceipt'));
  const isNew = useNow(() => isRecent(transaction.effectiveOn));
  const date = useNow(() => recentDate(transaction.timeStamp ?? transaction.effectiveOn));
  const canOpen = !!pageOf(transaction);
  const { status, paymentMethod = '' } = transaction;
  const isCard = ['DebitCard', 'CreditCard'].includes(paymentMethod ?? '');
  const suffix =
    status === 'Failed'
      ? strings.enums.status.Failed
      : status === 'Pending' && !isCard && strings.enums['transactionStatus-Pending'];
  return (
    <View>
      <Text style={grey}>{strings.tenantDashboard.pastTransactions}</Text>
      <TouchableOpacity
        accessibilityRole={canOpen ? 'link' : undefined}
        disabled={!canOpen}
        onPress={open}
        style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 10, paddingVertical: 5 }}
      >
        <Text
          style={{
            flex: 1,
            color: canOpen ? Colors.governorBay : Colors.gunPowder,
            fontWeight: isNew ? '700' : undefined,
          }}
        >
          {date}
          {suffix && ` - ${suffix}`}
        </Text>
        <Text>{toCurrencyWithDollar(transaction.amount)}</Text>
      </TouchableOpacity>
    </View>
  );
}

function Balance({ lease }: { lease: TenantLease }) {
  const texts = strings.tenantDashboard;
  const amount = lease.hopemBalance || lease.balanceToday || 0;
  const color = amount > 0 ? Colors.red_3 : amount < 0 ? Colors.green_1 : Colors.gunPowder;
  return (
    <View style={{ flexDirection: 'row', gap: 15 }}>
      <View style={{ flex: 1 }}>
        <Text style={{ color }}>
          {texts.balance}
          {amount > 0 && ` ${texts.balancePositive}`}
        </Text>
        <Text style={{ color, fontSize: 22, lineHeight: 30 }}>{toCurrencyWithDollar(amount)}</Text>
      </View>
      {!!lease.nextPaymentDueDate && !!lease.upcomingBalance && (
        <View style={{ flex: 1 }}>
          <Text style={grey}>{texts.upcomingPaymentDue}</Text>
          <Text>{toDateDisplayFormat(lease.nextPaymentDueDate, 'LL')}</Text>
          <Text>{toCurrencyWithDollar(lease.upcomingBalance)}</Text>
        </View>
      )}
    </View>
  );
}
