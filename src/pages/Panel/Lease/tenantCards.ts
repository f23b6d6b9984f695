import { getLanguage, toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { getText, strings } from '#/core/texts/strings';
import type { LeaseTenant } from './Lease';
import type { TenantJson } from './Tenant';

/**
 * The ID number and the extension of the work phone go by two names, and a record holds one of them: this is the
 * one to read and to write.
 */
export const tenantFieldName = (tenant: TenantJson, field: 'idNumber' | 'workExtension') => {
  const [first, second] = {
    idNumber: ['tenantIdNumber', 'tenantIdnumber'],
    workExtension: ['workPhoneNumberExt', 'workPhoneNumberExtension'],
  }[field] as [string, string];
  return first in tenant ? first : second;
};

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
