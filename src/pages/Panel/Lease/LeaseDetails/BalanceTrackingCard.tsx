import { GenericCard } from '#/components/cards/GenericCard';
import { toFormattedCurrency } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { LeaseJson } from '../Lease';
import { BalanceAmount } from './BalanceAmount';

/** What the tenants have paid ahead or owe; nothing for a lease whose balance nobody follows. */
export function BalanceTrackingCard({ lease: { isTrackBalance, balanceToday } }: { lease: LeaseJson }) {
  if (!isTrackBalance) return null;
  const { balance, balanceTracking } = strings.leaseDetails;
  return (
    <GenericCard title={balance.title}>
      <BalanceAmount
        label={balanceTracking.leaseBalance}
        value={balanceToday}
        text={toFormattedCurrency(balanceToday)}
      />
    </GenericCard>
  );
}
