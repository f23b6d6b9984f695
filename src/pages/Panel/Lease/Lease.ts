import { records } from '#/components/documents/records';
import type { ListModel, RowOf } from '#/network/ListModel';
import { leaseCards } from './leaseCards';
import { leaseTexts } from './leaseTexts';

type Text = string | null;

/** A space of a lease: `SpaceModel.fromJson` reads it. */
export interface LeaseSpace {
  spaceId?: number | null;
  leaseClauseChainId?: number;
  spaceName: string;
  spaceType: 'Apartment' | 'Parking' | 'StorageUnit';
  buildingName?: Text;
  start?: Text;
  end?: Text;
  leaseClausesStatus?: Text;
  leaseClausesSubStatus?: Text;
  appartmentSubType?: Text;
  apartmentType?: Text;
  numberOfBedrooms?: number | null;
  numberOfBathrooms?: number | null;
  /** In square feet. */
  area?: number | null;
}

export interface LeaseTenant {
  id: number;
  name: string;
  addedOn?: Text;
  age?: number | null;
  phone?: Text;
  email?: Text;
  isLessee?: boolean;
  isArchived?: boolean;
  isDeleted?: boolean;
}

/** A charge, payment or discount of a lease. */
export interface LeaseTransaction {
  /** The number that people know it by. */
  transactionId?: Text;
  transactionType?: Text;
  status?: Text;
  spaceName?: Text;
  effectiveOn?: Text;
  credit?: number | null;
  debit?: number | null;
  referenceTransactionId?: Text;
  paymentMethod?: Text;
  taxAmount?: number | null;
  totalAmount?: number | null;
  lastRefundLedgerEntryGeneratedId?: Text;
  lastRefundLedgerEntryId?: number | null;
  lastRefundTransactionStatus?: Text;
  linkedRefundsCount?: number | null;
}

/** A lease as the server tells it. */
export interface LeaseJson {
  id: number;
  name: string;
  status?: Text;
  /** The renewal status. */
  subStatus?: Text;
  paymentPeriod?: Text;
  start?: Text;
  end?: Text;
  spaces?: LeaseSpace[] | null;
  tenants?: LeaseTenant[] | null;
  transactions?: LeaseTransaction[] | null;
  insuredApartmentsCount?: number;
  allApartmentsCount?: number;
  isTrackBalance?: boolean;
  /** Above zero when the tenants have paid ahead, below when they owe. */
  balanceToday?: number | null;
  balance?: number | null;
  lateDays?: number | null;
  /** What is still to pay of the deposit. */
  depositBalance?: number | null;
  /** The lease comes from an outside accounting system. */
  isHopem?: boolean;
  hopemBalance?: number | null;
  lastHopemSyncTime?: Text;
  /** The internal note, HTML. */
  comments?: Text;
}

/** The rights that come with a lease's details. */
export type LeasePermissions = Partial<
  Record<
    | 'canAddCustomCharges'
    | 'canAddDiscounts'
    | 'canAddManualPayments'
    | 'canAddSecurityDepositCharges'
    | 'canAddSecurityDepositPayments'
    | 'canCreateDocuments'
    | 'canEditInternalComments'
    | 'canEditLease'
    | 'canShareDocumentsWithTenants'
    | 'canViewDocuments'
    | 'canViewInsurancePoliciesList'
    | 'canViewSpacesDetails'
    | 'canViewTenantsDetails'
    | 'canViewTenantsPersonalInfo',
    boolean
  >
>;

/** The rights that come with the list. */
export type LeaseListPermissions = Partial<
  Record<'canCreateLeases' | 'canGenerateRentRollReport' | 'canViewLeasesDetails', boolean>
>;

const properties = {
  id: 'int',
  name: 'string?',
  status: 'string?',
  subStatus: 'string?',
  start: 'date?',
  end: 'date?',
  buildings: 'StringValue[]',
  units: 'StringValue[]',
  parkings: 'StringValue[]',
  storages: 'StringValue[]',
  hopemBalance: 'float?',
  tenants: 'StringValue[]',
  spacesDetails: 'SpaceDetail[]',
} as const;

export type LeaseRow = RowOf<typeof properties>;

/** The leases. The functions beside the list turn what the server tells into texts, colours and cards. */
export const Lease = {
  ...records.lease,
  filtersKey: 'lease-filters',
  permissionsKey: 'lease-permissions',
  useMetadata: true,
  modelKey: 'leases.filter',
  schema: { name: 'Lease', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, name }: LeaseJson) => ({ route: 'LeasesDetails', params: { id, name } }),
  ...leaseTexts,
  ...leaseCards,
} satisfies ListModel<LeaseRow> & Record<string, unknown>;
