import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  buildingName: 'string',
  hasVerifiedActiveRental: 'bool',
  unitName: 'string?',
  activeRentalPoliciesCount: 'int',
  rentalInsuranceStatus: 'string',
} as const;

export type InsuranceUnitRow = RowOf<typeof properties>;

/** The units, with whether their tenants are insured. */
export const InsuranceUnitModel = {
  baseUrl: 'Insurance/Units',
  filtersKey: 'employee-insurance-unit-filters',
  permissionsKey: 'employee-insurance-unit-permissions',
  listParams: { isShowCancelledItem: true },
  searchParams: ['buildingName', 'unitName'],
  getFilterProperties() {
    const texts = strings.insuranceUnits.filters;
    const { list, numberRange, bool } = FilterProperty.propertyType;
    return [
      FilterProperty.state('buildingName', texts.buildingName, list),
      FilterProperty.state('unitName', texts.unitName, list),
      FilterProperty.state('activeRentalPoliciesCount', texts.activeRentalPoliciesCount, numberRange),
      FilterProperty.state('rentalInsuranceStatus', texts.rentalInsuranceStatus, list),
      FilterProperty.state('hasVerifiedActiveRental', texts.hasVerifiedActiveRental, bool),
      FilterProperty.state('isShowCancelled', strings.bills.filters.isShowCancelled, bool),
    ];
  },
  schema: { name: 'InsuranceUnit', primaryKey: 'id', properties },
} satisfies ListModel<InsuranceUnitRow>;
