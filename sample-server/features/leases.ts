import type { Hono } from 'hono';
import type { Lease } from '../company';
import { buildingOf, byId, leaseName, leases, tenants, units } from '../company';
import { addList, day, names, pickOne, text } from '../lists';
import { addRecord } from '../records';
import type { Claims } from '../session';
import { isTenant } from '../session';
import { addLeaseForms, hopemOf, leaseDetails, leasePermissions } from './leaseForms';
import { tenantLease, tenantLeasePermissions } from './tenantHome';
import { addTenants, spaceNames } from './tenants';

const toRow = (lease: Lease) => ({
  id: lease.id,
  name: leaseName(lease),
  status: lease.status,
  subStatus: 'None',
  start: lease.start,
  end: lease.end,
  tenants: lease.tenantIds.map((id) => byId(tenants, id)?.name),
  buildings: [buildingOf(byId(units, lease.unitId)!).name],
  ...spaceNames(lease),
  hopemBalance: hopemOf(lease)?.hopemBalance ?? null,
});

const leasesOf = (user: Claims) =>
  leases.filter(
    ({ tenantIds }) => !isTenant(user) || tenantIds.some((id) => byId(tenants, id)!.userId === user.UserId),
  );

export function addLeases(api: Hono) {
  addList(api, 'Leases', {
    rows: (user) => leasesOf(user).map(toRow),
    columns: {
      name: text,
      status: { ...pickOne, isDefaultFilter: true },
      buildings: names,
      tenants: { ...names, hidden: false },
      start: day,
      end: day,
    },
    permissions: { canCreateLeases: true, canGenerateRentRollReport: true, canViewLeasesDetails: true },
  });
  addRecord(api, 'Leases', {
    rows: leasesOf,
    details: (lease, user) => (isTenant(user) ? tenantLease(lease) : leaseDetails(lease)),
    permissions: (_lease, user) => (isTenant(user) ? tenantLeasePermissions : leasePermissions),
    documentType: 'LeaseClauseDocument',
  });
  addLeaseForms(api);
  addTenants(api);
}
