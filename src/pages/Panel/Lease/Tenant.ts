import { records } from '#/components/documents/records';
import type { ListModel, RowOf } from '#/network/ListModel';
import { tenantCards } from './tenantCards';

type Text = string | null;

export interface EmergencyContact {
  firstName?: Text;
  lastName?: Text;
  phoneNumber?: Text;
  email?: Text;
  relationship?: Text;
}

/** An event of a tenant's account. */
export interface TenantHistoryEntry {
  tenantHistoryId: number;
  event: string;
  date: string;
  additionalData?: Record<string, any> | null;
}

/**
 * A tenant as the server tells it. Some fields have two names, which the server keeps in step: the page reads
 * the first one, the form writes the second.
 */
export interface TenantJson {
  id: number;
  firstName?: Text;
  lastName?: Text;
  name?: Text;
  email?: Text;
  country?: Text;
  /** "CA" or "US". */
  countryCode?: Text;
  dateOfBirth?: Text;
  /** "en" or "fr". */
  language?: Text;
  gender?: Text;
  sex?: Text;
  mobileNumber?: Text;
  homeNumber?: Text;
  workPhoneNumber?: Text;
  primaryAddress?: Text;
  secondaryAddress?: Text;
  alternativeAddress?: Text;
  isActive?: boolean | null;
  createIssues?: boolean | null;
  isDelinquent?: boolean | null;
  /** The internal note, HTML. */
  comments?: Text;
  emergencyContacts?: EmergencyContact[] | null;
  tenantHistories?: TenantHistoryEntry[] | null;
  /** The car, and all that the app only sends back. */
  [other: string]: any;
}

/** The rights that come with a tenant's details. */
export type TenantPermissions = { canEditTenant?: boolean; canViewDocuments?: boolean };

const properties = {
  id: 'int',
  name: 'string?',
  isActive: 'bool?',
  isAcceptTermsOfService: 'bool?',
  isDelinquent: 'bool?',
  buildings: 'StringValue[]',
  units: 'StringValue[]',
  parkings: 'StringValue[]',
  storages: 'StringValue[]',
  mobileNumber: 'string?',
  homeNumber: 'string?',
  leaseStatus: 'string?',
} as const;

export type TenantRow = RowOf<typeof properties>;

/** The tenants. The functions beside the list make the cards of a tenant's page. */
export const Tenant = {
  ...records.tenant,
  filtersKey: 'tenant-filters',
  permissionsKey: 'tenant-permissions',
  useMetadata: true,
  modelKey: 'tenants.filter',
  schema: { name: 'Tenant', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, name }: TenantJson, permissions?: TenantPermissions) => ({
    route: permissions?.canViewDocuments ? 'TenantsDetails' : 'TenantsDetailsNoDocument',
    params: { id, name },
  }),
  ...tenantCards,
} satisfies ListModel<TenantRow> & Record<string, unknown>;
