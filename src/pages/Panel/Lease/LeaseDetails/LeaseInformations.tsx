/*
 * Loads one lease by the id in the route and stacks its cards in a column. Until `useRecord` has
 * data, only `NotLoaded` shows. The Hopem, balance, payment and automatic payment cards decide for
 * themselves whether they have something to show, while the lists of spaces and tenants are left
 * out here when empty. The permissions that come with the lease settle which rows can be opened
 * and whether tenants' personal data shows.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CardColumn } from '#/components/cards/CardColumn';
import { GroupCard } from '#/components/cards/GroupCard';
import { NotesCard } from '#/components/documents/NotesCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { SpaceModel } from '#/core/records/SpaceModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { hasPage } from '#/frame/navigationRef';
import { useRecord } from '#/frame/useRecord';
import { Unit } from '#/pages/Panel/Property/Unit';
import type { LeaseJson, LeasePermissions } from '../Lease';
import { Lease } from '../Lease';
import { Tenant } from '../Tenant';
import { AutomaticPaymentSection } from './AutomaticPaymentSection';
import { BalanceTrackingCard } from './BalanceTrackingCard';
import { HopemCard } from './HopemCard';
import { LatestPayments } from './LatestPayments';
import { ListCard } from './ListCard';
import { SpaceListItem } from './SpaceListItem';
import { TenantListItem } from './TenantListItem';

/** What a lease is about: its state, money, note, spaces and tenants. */
export default function LeaseInformations({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  // Passed to `useRecord` as `reloadOn`, so that a transaction added elsewhere in the panel
  // doesn't leave an old balance and old payments on this page.
  const lastAdded = useSelector(({ panel }: RootState) => panel.transaction.lastAdded);
  const record = useRecord<LeaseJson, LeasePermissions>(new DataService(Lease), id, { reloadOn: lastAdded });
  // A missing permission is read in two ways below: `isAllowed` takes it as granted, while the
  // notes card gets undefined for `canEdit`.
  const { data: lease, permissions } = record;
  if (!lease) return <NotLoaded {...record} />;

  /** What the lease's permissions refuse is not offered; a missing one refuses nothing. */
  const isAllowed = (right: keyof LeasePermissions) => permissions?.[right] !== false;
  // Takes the service first and the row later, so one handler per kind serves all rows of its
  // list. Only `id` and `name` travel on to the details page. The inner `id` is the row's and
  // hides the lease's `id` from the route.
  const openWith =
    (service: DataService) =>
    ({ id, name }: { id: number | string; name: string }) =>
      service.navigateToDetails({ id, name }, isConnected);
  // Reaches the rows only if the permission isn't refused and the `UnitsDetails` page exists.
  // Otherwise they get undefined and so no tap handler. Tenants depend on their permission alone.
  const openSpace = openWith(new DataService(Unit(), loader));
  const openTenant = openWith(new DataService(Tenant, loader));
  const spaces = SpaceModel.fromJsonArray(lease.spaces);
  // Null or missing tenants become an empty list, so the length check and the `isLast` sum below
  // need no null test.
  const tenants = lease.tenants ?? [];
  return (
    <CardColumn>
      <GroupCard {...Lease.toSummaryCard(lease)} />
      <HopemCard lease={lease} />
      <BalanceTrackingCard lease={lease} />
      <LatestPayments lease={lease} />
      <AutomaticPaymentSection leaseId={id} />
      <NotesCard
        sourceType="LEASE"
        sourceId={id}
        title={strings.employeeDetail.notes.title}
        text={lease.comments}
        canEdit={permissions?.canEditLease}
      />
      {spaces.length > 0 && (
        <ListCard title={strings.leaseDetails.spaces.title}>
          {spaces.map((space, index) => (
            <SpaceListItem
              key={index}
              space={space}
              isLast={index === spaces.length - 1}
              onOpen={isAllowed('canViewSpacesDetails') && hasPage('UnitsDetails') ? openSpace : undefined}
            />
          ))}
        </ListCard>
      )}
      {tenants.length > 0 && (
        <ListCard title={strings.leaseDetails.tenants.title}>
          {tenants.map((tenant, index) => (
            <TenantListItem
              key={tenant.id}
              tenant={tenant}
              isLast={index === tenants.length - 1}
              hasPersonalInfo={isAllowed('canViewTenantsPersonalInfo')}
              onOpen={isAllowed('canViewTenantsDetails') ? openTenant : undefined}
            />
          ))}
        </ListCard>
      )}
    </CardColumn>
  );
}
