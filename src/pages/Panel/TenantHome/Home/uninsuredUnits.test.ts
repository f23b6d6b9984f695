import type { TenantDashboardData } from '../TenantDashboard';
import { uninsuredUnits } from './uninsuredUnits';

test('a renewed lease shows its apartment once; apartments that the server knows as spaces only stay apart', () => {
  const apartment = { spaceType: 'Apartment', insurancePolicyExist: false };
  const lease = (unitId: number, spaceId: number) => ({ spaces: [{ ...apartment, unitId, spaceId }] });
  const leasesList = [lease(7, 11), lease(7, 12), lease(0, 13), lease(0, 14)];
  const units = uninsuredUnits({ leasesList } as TenantDashboardData);
  expect(units.map(({ id }) => id)).toEqual([7, 13, 14]);
});
