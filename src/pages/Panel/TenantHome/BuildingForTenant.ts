import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  name: 'string?',
  addressLine1: 'string?',
  imageUrl: 'string?',
} as const;

export type TenantBuildingRow = RowOf<typeof properties>;

/** A building in which the tenant has a lease. */
export const BuildingForTenant = {
  baseUrl: 'Buildings',
  permissionsKey: 'building-for-tenant-permissions',
  detailsKey: 'building-for-tenant-details',
  schema: { name: 'BuildingForTenant', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, name }) => ({ route: 'BuildingsDetailsNoDocument', params: { id, name } }),
} satisfies ListModel<TenantBuildingRow>;
