import { getText } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import { Unit } from './Unit';

const properties = {
  id: 'int',
  status: 'string?',
  buildingName: 'string?',
  name: 'string?',
  priority: 'string?',
  monthlyPrice: 'float?',
  estimateMonthlyPrice: 'float?',
  numberOfBedrooms: 'int?',
  numberOfBathrooms: 'int?',
  area: 'float?',
  unitType: 'string?',
} as const;

/** A unit that is, or soon will be, offered for rent. */
export type VacantUnitRow = RowOf<typeof properties>;

const text = (value?: string | null) => getText(`vacantUnits.row.${value?.toLowerCase()}`) ?? '';

export const VacantUnit = {
  baseUrl: 'Listing/Units',
  filtersKey: 'vacant-unit-filters',
  permissionsKey: 'vacant-unit-permissions',
  useMetadata: true,
  modelKey: 'vacantUnits.filter',
  schema: { name: 'VacantUnit', primaryKey: 'id', properties },
  /** A vacancy has no details of its own. */
  opens: Unit(),

  textForStatus: text,
  textForPriority: text,
} satisfies ListModel<VacantUnitRow> & Record<string, unknown>;
