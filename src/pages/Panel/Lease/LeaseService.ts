/*
 * Gathers the lease requests for the rent roll report, the options and creation of a new lease,
 * marking one as final, and recurring payments. Most go through `send`, which turns a path from
 * `endpoints` into a `NetworkRequest` and returns its reply; creating a lease goes through
 * `createRecord` instead. The reply types only inform the compiler, so callers must cope with the
 * null and missing values they allow.
 */
import type { FileContent } from '#/core/records/FileContent';
import type { IdNameOption } from '#/core/records/IdNameOption';
import type { Method } from '#/network/apiEndpoints';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { NetworkRequest } from '#/network/NetworkRequest';

const { leases, documents } = endpoints;

/**
 * The list may be null or missing, so callers need a fallback such as `?? []` before they loop
 * over it.
 */
type List<Item> = { list?: Item[] | null };

/** What a lease can be for, as the forms name it. */
export type SpaceKind = 'Unit' | 'Parking' | 'Storage';

/** A space that a new lease can take. */
export interface SpaceOption {
  id: number;
  name: string;
  numberOfBedrooms?: number | null;
  numberOfBathrooms?: number | null;
  area?: number | null;
  price?: number | null;
  spaceCode?: string | null;
}

export interface TenantOption {
  id: number;
  firstName: string;
  lastName: string;
  unitList?: string[] | null;
  email?: string | null;
}

/**
 * `isTrackBalance` and `isEnableTax` are typed as the literal `false`, so a quick lease can't ask
 * for balance tracking or tax unless this type changes.
 */
export interface QuickLeaseBody {
  comments: string;
  isTrackBalance: false;
  tenants: { id: number; isLessee: boolean }[];
  startDateMode: 'Today' | 'Custom';
  startDate?: string;
  leaseClauses: { unitId: number; start?: string; isEnableTax: false }[];
}

/** How one tenant of a lease pays by itself. */
export interface RecurringPayment {
  tenantName: string;
  amount: number;
  /**
   * A plain string, not a closed set. `RecurringPaymentRows` compares it with 'Active' for the
   * colour and builds a text key from it.
   */
  status: string;
  monthlyBillingDay?: number | null;
  nextScheduledPaymentDate?: string | null;
  recurringPaymentBillingEnd?: string | null;
  resumeBillingDate?: string | null;
}

/**
 * Each part may be missing. `AutomaticPaymentSection` then takes payments as not enabled, the list
 * as empty and the invitation as not permitted.
 */
export interface RecurringPayments {
  data?: { isRecurringPaymentsEnabled?: boolean };
  list?: RecurringPayment[] | null;
  permissions?: { canSendRecurringPaymentInvitation?: boolean };
}

/**
 * Each `SpaceKind` needs an entry, because `fetchCreateOptionsSpaces` picks the path function by
 * kind and calls it at once: 'Parking' with building 7 calls
 * `documents.fetchParkingByBuilding(7)`.
 */
const spacePaths = {
  Unit: documents.fetchUnitsByBuilding,
  Parking: documents.fetchParkingByBuilding,
  Storage: documents.fetchStorageByBuilding,
};

/**
 * Plain reads pass only the path and get GET. `Reply` is the caller's claim about the answer, with
 * no check at run time.
 */
const send = <Reply>(path: string, method: Method = 'GET', data?: object) =>
  new NetworkRequest(path).prepare({ method, data }).execute<Reply>();

/** What is asked about leases beside their list and details. All of it needs the server. */
export const LeaseService = {
  fetchRentRollCreateOptions: () => send<List<IdNameOption>>(leases.fetchRentRollCreateOptions),
  exportRentRollReport: (body: object) => send<FileContent>(leases.exportRentRoll, 'POST', body),

  fetchCreateOptionsBuildings: () => send<List<IdNameOption>>(leases.queryOptionsBuildings),
  fetchCreateOptionsSpaces: (kind: SpaceKind, buildingId: number) =>
    send<List<{ vacantStatus: string; units: SpaceOption[] }>>(spacePaths[kind](buildingId)),
  fetchCreateOptionsTenant: () =>
    send<List<{ status: string; tenants: TenantOption[] }>>(leases.fetchCreateOptionsTenant),

  // Unlike the `send` calls, this names the field of the reply that holds the new lease's id,
  // `leaseAgreementId`.
  quickCreateLease: (bodyParams: QuickLeaseBody) =>
    createRecord({
      endpoint: leases.create,
      key: 'CREATE_LEASE',
      bodyParams,
      needsReply: true,
      idField: 'leaseAgreementId',
    }),
  markAsFinal: (id: number) => send(leases.markAsFinal(id), 'PUT'),

  // Reads data, yet goes out as POST without a body, so the method must be given here rather than
  // left to the default.
  fetchRentRecurringPayments: (leaseId: number) =>
    send<RecurringPayments>(leases.RentRecurringPayments(leaseId), 'POST'),
  resendRecurringPaymentInvitation: (leaseId: number) =>
    send(leases.recurringPaymentInvitation(leaseId), 'POST'),
};
