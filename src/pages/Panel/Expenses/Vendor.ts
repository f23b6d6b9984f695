import { records } from '#/components/documents/records';
import type { ListModel, RowOf } from '#/network/ListModel';
import type { BillRow } from './Bill';
import { Bill, baseBillFilters } from './Bill';

const properties = {
  id: 'int',
  vendorName: 'string?',
  balanceStatus: 'string?',
  serviceTypes: 'string?',
  affiliatedBuildings: 'string?',
  phoneNumber: 'string?',
  mobileNumber: 'string?',
  faxNumber: 'string?',
  balance: 'float?',
} as const;

export type VendorRow = RowOf<typeof properties>;

export interface VendorBuilding {
  buildingId: number;
  buildingName: string;
}

/** A vendor as its page reads it. */
export interface VendorJson {
  id: number;
  vendorName: string;
  vendorLegalName?: string | null;
  vendorServiceTypes?: { name: string }[];
  address?: { addressLocation?: string | null } | null;
  phoneNumber?: string | null;
  phoneNumberExtension?: string | null;
  mobileNumber?: string | null;
  faxNumber?: string | null;
  email?: string | null;
  webSite?: string | null;
  isAvailable24h?: boolean;
  federalTaxNumber?: string | null;
  provincialTaxNumber?: string | null;
  vendorAffilatedBuildings?: VendorBuilding[];
  /** HTML. */
  internalNotes?: string | null;
}

/** The suppliers that bills are paid to. */
export const Vendor = {
  ...records.vendor,
  filtersKey: 'vendor-filters',
  permissionsKey: 'vendor-permissions',
  useMetadata: true,
  modelKey: 'vendors.filters',
  schema: { name: 'Vendor', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, vendorName }: VendorJson) => ({
    route: 'VendorDetail',
    params: { id, vendorName },
  }),
} satisfies ListModel<VendorRow>;

/** The bills that are paid to one vendor. */
export const billsOfVendor = (vendorId: number): ListModel<BillRow> => ({
  ...Bill,
  baseUrl: `Vendors/${vendorId}/Bills`,
  opens: Bill,
  getFilterProperties: baseBillFilters,
});
