import type { TenantDashboardData } from '../TenantDashboard';

/** The apartments that the tenant still lives in without a policy. */
export const uninsuredUnits = ({ leasesList }: TenantDashboardData) =>
  (leasesList ?? [])
    .flatMap(({ spaces }) => spaces ?? [])
    .filter(
      ({ spaceType, insurancePolicyExist, status }) =>
        spaceType === 'Apartment' && insurancePolicyExist === false && status !== 'Expired',
    )
    .map((space) => ({ ...space, id: (space.unitId ?? space.spaceId)! }));
