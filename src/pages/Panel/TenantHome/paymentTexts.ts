import { readDate } from '#/core/dates';
import { getOrdinalNumberSuffix } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { TenantLease } from './LeaseForTenant';
import { transactionsOf } from './LeaseForTenant';

/** What the tenant has to do next. */
export function getPaymentButtonText(lease: TenantLease) {
  const { leaseDetails, leases } = strings;
  const config = lease.isRecurringPaymentSetup && lease.effectiveRentRecurringPaymentConfig;
  if (!config) return leaseDetails.forTenant.makePayment;
  if (config.isNeedToFixWalletPaymentOption) return leases.fixPaymentProblem;
  return config.isNeedToRetryPayment ? leases.retryPayment : leases.editAutomaticPayments;
}

/** "on the 2nd day of every month". */
export function billingDayText(day: number) {
  const suffix = strings.getLanguage() === 'fr' ? (day === 1 ? 'er' : 'e') : getOrdinalNumberSuffix(day);
  return strings.tenantDashboard['automatic-payments-duration']
    .replace('{{monthlyBillingDay}}', String(day))
    .replace('{{ordinalNumberSuffix}}', suffix ?? '');
}

export const lastTransactionOf = (lease: TenantLease) =>
  [...transactionsOf(lease)]
    .sort(
      (one, other) =>
        readDate(one.timeStamp ?? one.effectiveOn).valueOf() -
        readDate(other.timeStamp ?? other.effectiveOn).valueOf(),
    )
    .at(-1);
