/*
 * Shows a lease's transactions as a list, with the balance, spaces and tenants cards in the list's
 * header so that they scroll along with the rows. The lease is loaded by the route's id, with the
 * last added transaction as the sign to load it again. Where permissions and status allow, a
 * button in the header pushes the `ReceivePayment` page with the lease's id.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { useTap } from '#/components/buttons/useTap';
import { GroupCard } from '#/components/cards/GroupCard';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { OfflineCount } from '#/components/loading/OfflineCount';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import { useRecord } from '#/frame/useRecord';
import type { LeaseJson, LeasePermissions } from '../Lease';
import { Lease } from '../Lease';
import { BalanceTrackingCard } from './BalanceTrackingCard';
import { ListCard } from './ListCard';
import { TransactionListItem } from './TransactionListItem';

/** All charges and payments of a lease, with the way to receive another payment. */
export default function LeaseTransactions({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  // `offlineCount` comes from the panel's shared transaction state, not from the loaded lease. It
  // can be above zero while the lease has no transactions, and the titled header then still shows
  // to carry the count.
  const { lastAdded, offlineCount } = useSelector(({ panel }: RootState) => panel.transaction);
  const record = useRecord<LeaseJson, LeasePermissions>(new DataService(Lease), id, { reloadOn: lastAdded });
  // Made before the early return below, because a hook must not be skipped while the lease is
  // loading.
  const receivePayment = useTap(() => NavigationManager.panel.push('ReceivePayment', { leaseId: id }));
  const { data: lease, permissions } = record;
  if (!lease) return <NotLoaded {...record} />;

  const transactions = lease.transactions ?? [];
  // Here both rights must be present and true, so the button stays away when permissions are
  // missing. A cancelled lease is refused even with both rights, and `hasPage` keeps the button
  // from pushing a page that isn't there.
  const canReceive =
    permissions?.canEditLease &&
    permissions.canAddManualPayments &&
    lease.status !== 'Cancelled' &&
    hasPage('ReceivePayment');
  const { title, name } = strings.leaseDetails.transactions;
  return (
    <List
      data={transactions}
      ListHeaderComponent={
        <>
          <BalanceTrackingCard lease={lease} />
          <GroupCard {...Lease.toSpacesCard(lease)} />
          <GroupCard {...Lease.toTenantsCard(lease)} />
          {canReceive && (
            <View style={{ marginHorizontal: 10, marginTop: 10 }}>
              <SecondaryButton title={strings.receivePayment.btn} onPress={receivePayment} />
            </View>
          )}
          {(offlineCount > 0 || transactions.length > 0) && (
            <ListCard title={title}>
              <OfflineCount embed count={offlineCount} name={name} />
            </ListCard>
          )}
        </>
      }
      renderItem={({ item, index }) => (
        <TransactionListItem transaction={item} isLast={index === transactions.length - 1} />
      )}
      ListFooterComponent={<ListFooter />}
    />
  );
}
