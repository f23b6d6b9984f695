import { uniqBy } from 'es-toolkit';
import type { TenantDashboardData } from '../TenantDashboard';

/** The apartments that the tenant still lives in without a policy. */
export function uninsuredUnits({ leasesList }: TenantDashboardData) {
  const units = (leasesList ?? [])
    .flatMap(({ spaces }) => spaces ?? [])
    .filter(
      ({ spaceType, insurancePolicyExist, status }) =>
        spaceType === 'Apartment' && insurancePolicyExist === false && status !== 'Expired',
    )
    // An id that there isn't may come as 0.
    .map((space) => ({ ...space, id: (space.unitId || space.spaceId)! }));
  // A renewal is a second lease for the same apartment.
  return uniqBy(units, ({ id }) => id);
}
