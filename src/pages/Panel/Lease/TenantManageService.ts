import { generateId } from '#/core/generateId';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import type { TenantJson } from './Tenant';
import { Tenant } from './Tenant';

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
    NetworkService.sendResource<{ id: number }>({
      endpoint: tenants.create,
      method: 'POST',
      bodyParams,
      queueIfOffline: true,
      actionQueueKey: `CREATE_TENANT_${generateId()}`,
    }),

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
      after: changes,
    }),
};
