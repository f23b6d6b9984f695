import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { TenantJson } from './Tenant';
import { Tenant } from './Tenant';
import { underBothNames } from './tenantCards';

const { tenants } = endpoints;

export interface NewTenant {
  /** "CA" or "US". */
  countryCode: string;
  /** "en" or "fr". */
  language: string;
  firstName: string;
  lastName: string;
  /** "+1" and ten digits, or empty. */
  mobileNumber: string;
  email: string;
}

/** The writes about tenants, their notes and documents apart. */
export const TenantManageService = {
  /** Without a connection the new tenant waits in the offline queue. */
  createTenant: (bodyParams: NewTenant) =>
    createRecord({ endpoint: tenants.create, key: 'CREATE_TENANT', bodyParams }),

  /** Whether a tenant has this address already. */
  checkEmailExistence: (emailAddress: string) =>
    new NetworkRequest(tenants.checkEmailExistence)
      .prepare({ method: 'POST', data: { emailAddress } })
      .execute<{ isExisting: boolean; emailAddress: string }>(),

  /** Takes the tenant as it showed, and what the user changed. */
  updateTenantInformation: (tenant: TenantJson, changes: Partial<TenantJson>) =>
    new DataService(Tenant).save(tenant.id, {
      endpoint: tenants.fetchTenant,
      before: tenant,
      after: underBothNames(changes),
    }),
};
