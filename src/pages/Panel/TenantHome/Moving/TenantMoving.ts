import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  buildingId: 'int?',
  isCommercialUnit: 'bool?',
  spaceAddress: 'string?',
  spaceType: 'string?',
  unitName: 'string?',
} as const;

export type MovingRow = RowOf<typeof properties>;

/** The tenant's apartments for which a moving quote is offered. */
export const TenantMoving = {
  baseUrl: 'DudaVode/Units/TenantView',
  listUrl: 'DudaVode/Units/TenantView',
  filtersKey: 'moving-filters',
  permissionsKey: 'moving-permissions',
  schema: { name: 'TenantMoving', primaryKey: 'id', properties },
} satisfies ListModel<MovingRow>;
