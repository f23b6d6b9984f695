import { getLanguage, toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { getText, strings } from '#/core/texts/strings';
import type { LeaseTenant } from './Lease';
import type { TenantJson } from './Tenant';

/** These go by two names: a record holds one of them, and the server may take only the other. */
const twoNames = {
  idNumber: ['tenantIdNumber', 'tenantIdnumber'],
  workExtension: ['workPhoneNumberExt', 'workPhoneNumberExtension'],
} as const;

/** The name to read and to edit. */
export function tenantFieldName(tenant: TenantJson, field: keyof typeof twoNames) {
  const [first, second] = twoNames[field];
  return first in tenant ? first : second;
}

/** What to save. */
export function underBothNames(changes: Partial<TenantJson>) {
  const all = { ...changes };
  for (const names of Object.values(twoNames))
    for (const name of names) if (name in changes) for (const either of names) all[either] = changes[name];
  return all;
}

/** The cards of a tenant's page. */
export const tenantCards = {
  getGeneralInfoCard(tenant: TenantJson): KeyValueCard[] {
    const labels = strings.tenantDetail.generalInfo;
    const { workPhoneNumber: workPhone } = tenant;
    const extension = tenant[tenantFieldName(tenant, 'workExtension')];
    const idNumber = tenant[tenantFieldName(tenant, 'idNumber')];
    return KeyValueCard.rows(
      [
        [labels.firstName, tenant.firstName],
        [labels.lastName, tenant.lastName],
        [labels.email, tenant.email, 'email'],
        [labels.country, getText(`common.Country${tenant.country}`) ?? tenant.country],
        [labels.dateOfBirth, toDateDisplayFormat(tenant.dateOfBirth)],
        [labels.language, getLanguage(tenant.language)],
        [labels.mobilePhone, tenant.mobileNumber, 'phone'],
        [labels.homePhone, tenant.homeNumber, 'phone'],
        [
          labels.workPhone,
          workPhone && extension ? `${workPhone} ${labels.workPhoneExt} ${extension}` : workPhone,
          'phone',
        ],
        [labels.gender, getText(`enums.Sex-${tenant.gender}`) ?? tenant.gender],
        [labels.primaryAddress, tenant.primaryAddress],
        [labels.secondaryAddress, tenant.secondaryAddress],
        [labels.tenantIdNumber, idNumber || labels.null],
      ],
      true,
    );
  },

  /** A flag that the server doesn't tell has no row. */
  getPermissionsAndStatusCard(tenant: TenantJson): KeyValueCard[] {
    const { activeLogin, createIssues, isDelinquent, enabled, disabled } = strings.tenantDetail.permissions;
    const text = (flag?: boolean | null) => flag != null && (flag ? enabled : disabled);
    return KeyValueCard.rows([
      [activeLogin, text(tenant.isActive)],
      [createIssues, text(tenant.createIssues)],
      [isDelinquent, text(tenant.isDelinquent)],
    ]);
  },

  getCarDetailsCard(tenant: TenantJson): KeyValueCard[] {
    const labels = strings.tenantDetail.carDetails;
    return KeyValueCard.rows([
      [labels.carMake, tenant.carDetailsCarMake],
      [labels.carModel, tenant.carDetailsCarModel],
      // "Licence" and "License" are the server's own.
      [labels.licensePlatePerProvince, tenant.carDetailsLicencePlateProvinceCountry],
      [labels.licensePlateNumber, tenant.carDetailsLicensePlateNumber],
      [labels.carColor, tenant.carDetailsCarColor],
      [labels.carType, tenant.carDetailsCarType],
      [labels.parkingStickerNumber, tenant.carDetailsParkingStickerNumber],
    ]);
  },

  /** What somebody is in a lease. */
  toLocalizedTenantType({ isLessee, isArchived, isDeleted }: LeaseTenant) {
    const { lessee, archived, deleted } = strings.leaseDetails.tenants.tenantType;
    if (isLessee) return lessee;
    return isArchived ? archived : isDeleted ? deleted : null;
  },
};
