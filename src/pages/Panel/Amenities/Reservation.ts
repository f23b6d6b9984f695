import type { DateTimeObject } from '#/core/formats';
import type { ListModel, RowOf } from '#/network/ListModel';
import type { AmenityOptions, TimesAround } from './AmenityService';

type Text = string | null;

const properties = {
  id: 'int',
  status: 'string',
  reservationNumber: 'string',
  subStatus: 'string',
  /** "Reservation" or "ScheduledClosure". */
  reservationType: 'string?',
  amenityName: 'string?',
  location: 'string?',
  locationSpace: 'string?',
  bookerName: 'string?',
  /** "Occupant" or "Employee". */
  bookerType: 'string?',
  attendersTotalNumber: 'int',
  startTime: 'string',
  durationInMinutes: 'int',
  stopTime: 'string',
  createdOn: 'string?',
  createdBy: 'string?',
} as const;

export type ReservationRow = RowOf<typeof properties>;

/** A reservation as the server tells it to the company. */
export interface ReservationJson extends TimesAround {
  id: number;
  amenityId: number;
  currentAmenityInfo: AmenityOptions;
  bookerType: string;
  bookerId: number;
  guestNumber: number;
  durationInMinutes: number;
  startTimeDto: DateTimeObject;
  notesToBooker?: Text;
  internalNotes?: Text;
  /** Whether it is confirmed. */
  subStatus: string;
  /** "Cancelled" from the moment that it is cancelled on this device. */
  status?: string;
  tags?: string[] | null;
  availableTags?: string[] | null;
}

export type ReservationPermissions = Partial<
  Record<
    | 'canEditReservationDetail'
    | 'canEditReservationGeneralInfo'
    | 'canCancelReservation'
    | 'canViewTags'
    | 'canCreateTags',
    boolean
  >
>;

export interface ClosureJson extends TimesAround {
  id: number;
  amenityId: number;
  currentAmenityInfo: AmenityOptions;
  /** From one day to another, not for a slot of one day. */
  isTimeRange: boolean;
  /** As that of a reservation. */
  status?: string;
  startTimeDto: DateTimeObject;
  stopTimeDto: DateTimeObject;
  durationInMinutes?: number | null;
  publicNotes?: Text;
  internalNotes?: Text;
  tags?: string[] | null;
  availableTags?: string[] | null;
}

export type ClosurePermissions = Partial<
  Record<
    | 'canEditScheduledClosureDetail'
    | 'canEditScheduledClosureGeneralInfo'
    | 'canCancelScheduledClosure'
    | 'canViewTags'
    | 'canCreateTags',
    boolean
  >
>;

/** All reservations and scheduled closures of the company, in one list. */
export const Reservation = {
  baseUrl: 'AmenityReservations',
  filtersKey: 'reservation-filters',
  permissionsKey: 'reservation-permissions',
  detailsKey: 'reservation-details',
  useMetadata: true,
  modelKey: 'amenities.reservation.filters',
  customFiltersKeys: ['reservationDate', 'status', 'subStatus'],
  listParams: { isShowCancelledItem: true },
  schema: { name: 'Reservation', primaryKey: 'id', properties },
  alsoIn: () => [TenantAmenityReservation()],
  getDetailsRoute: ({ id }: ReservationJson) => ({ route: 'ReservationDetail', params: { id } }),
} satisfies ListModel<ReservationRow>;

/** The details of the closures among them. They are kept as those of reservations: the list has one id for each. */
export const ScheduledClosure = {
  baseUrl: 'AmenityReservations/ScheduledClosures',
  listUrl: '/AmenityReservations/AdvancedFilters',
  urlSuffix: null,
  detailsKey: Reservation.detailsKey,
  schema: Reservation.schema,
  getDetailsRoute: ({ id }: ClosureJson) => ({ route: 'ReservationClosureDetail', params: { id } }),
} satisfies ListModel<ReservationRow>;

const tenantProperties = {
  id: 'int',
  status: 'string',
  reservationNumber: 'string',
  subStatus: 'string',
  amenityName: 'string',
  location: 'string?',
  locationSpace: 'string?',
  locationFloorName: 'string?',
  guestNumber: 'int',
  startTimeDto: 'DateTime?',
  stopTimeDto: 'DateTime?',
  amenityImage: 'AmenityImage?',
} as const;

export type TenantReservationRow = RowOf<typeof tenantProperties>;

/** A reservation as its tenant reads it. */
export interface TenantReservationJson extends TenantReservationRow {
  amenityId: number;
  cancellable?: boolean;
  /** The same amenity can be booked again. */
  occupantBookable?: boolean;
  notesToBooker?: Text;
  locationAddress?: Text;
  description?: Text;
  reservationRule?: Text;
}

/** The tenant's own reservations, those to come or those that are over. */
export function TenantAmenityReservation(type: 'CURRENT' | 'PAST' = 'CURRENT') {
  const name = type === 'CURRENT' ? 'Current' : 'Past';
  const baseUrl = `AmenityReservations/TenantView/${name}`;
  return {
    baseUrl,
    listUrl: `/${baseUrl}`,
    detailsUrl: 'AmenityReservations',
    permissionsKey: 'tenantAmenityReservations-permissions',
    detailsKey: 'tenantAmenityReservations-details',
    schema: { name: `TenantAmenityReservation${name}`, primaryKey: 'id', properties: tenantProperties },
    getDetailsRoute: ({ id, amenityName }: TenantReservationJson) => ({
      route: 'TenantReservationDetail',
      params: { id, amenityName },
    }),
  } satisfies ListModel<TenantReservationRow>;
}
