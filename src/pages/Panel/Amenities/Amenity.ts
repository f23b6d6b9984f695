import type { DateTimeObject } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

type Text = string | null;

export interface AmenityImage {
  /** Small, for lists. */
  previewUrl?: Text;
  url?: Text;
}

/** Where in a building an amenity is. */
export interface Place {
  location?: Text;
  locationFloorName?: Text;
  locationSpace?: Text;
}

/** The opening hours of one weekday, in minutes after midnight. */
export interface AmenityWeekday {
  isEnable?: boolean;
  isOpenAllDayLong?: boolean;
  startTimeInMinutes: number;
  endTimeInMinutes: number;
}

type Week = Partial<
  Record<
    'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday',
    AmenityWeekday | null
  >
>;

/** An amenity as the server tells it to the company. */
export interface AmenityJson extends Week {
  id: number;
  amenityNickName?: Text;
  amenityImages?: AmenityImage[] | null;
  locationAddress?: { addressLocation?: Text } | null;
  descriptionEn?: Text;
  descriptionFr?: Text;
  visibleBuildingIds?: number[] | null;
  availableBuildings?: { id: number; name: string; address?: Text }[] | null;
  isAvailableAllYearRound?: boolean;
  multipleAttendersCapacity?: number | null;
  maximumGuestsPerBooker?: number | null;
  isBookable?: boolean;
  bookableTenantType?: Text;
  isBookableFromTenantPortal?: boolean;
  tenantReservationEmail?: Text;
  tenantReservationPhoneNumber?: Text;
  allowTenantReservationByTicket?: boolean;
  externalLinkUrlEn?: Text;
  externalLinkUrlFr?: Text;
  minimumReservationDurationInMinutes: number;
  maximumReservationDurationInMinutes: number;
  reservationRuleEn?: Text;
  reservationRuleFr?: Text;
}

/** The same amenity as a tenant reads it, in one language. */
export interface TenantAmenityJson extends Week, Place {
  id: number;
  amenityName: string;
  amenityStatus?: Text;
  amenityImages?: AmenityImage[] | null;
  /** The next one first. */
  scheduledClosures?:
    | { startTimeDto: DateTimeObject; endTimeDto: DateTimeObject; publicNotes?: Text }[]
    | null;
  availablePeriodStartMonthDay?: Text;
  availablePeriodStopMonthDay?: Text;
  multipleAttendersCapacity?: number | null;
  description?: Text;
  reservationRule?: Text;
  isBookable?: boolean;
}

const place = { location: 'string?', locationSpace: 'string?', locationFloorName: 'string?' } as const;

const properties = {
  id: 'int',
  amenityStatus: 'string',
  amenityNickName: 'string',
  ...place,
  locationSpaceType: 'string?',
  availableToBuildings: 'StringValue[]',
  availableToUserType: 'string',
  multipleAttendersCapacity: 'int',
  isBookable: 'bool',
  occupantBookable: 'bool',
  availablePeriod: 'string',
  amenityImage: 'AmenityImage?',
  isFeatured: 'bool',
} as const;

export type AmenityRow = RowOf<typeof properties>;

/** "1 person", "12 people". */
export function peopleText(count?: number | null) {
  const { person, people } = strings.amenities.amenities.details;
  return `${count ?? 0} ${count === 1 ? person : people}`;
}

/** "1 Guest", "3 Guests". */
export function guestsText(count: number) {
  const { guest, guests } = strings.amenities.reservation.create;
  return `${count} ${count === 1 ? guest : guests}`;
}

/** All amenities of the company, with what their texts say. */
export const Amenity = {
  baseUrl: 'Amenities',
  filtersKey: 'amenity-filters',
  permissionsKey: 'amenity-permissions',
  detailsKey: 'amenity-details',
  useMetadata: true,
  modelKey: 'amenities.amenities.filters',
  customFiltersKeys: ['amenityStatus'],
  schema: { name: 'Amenity', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, amenityNickName }: AmenityJson) => ({
    route: 'AmenityDetail',
    params: { id, amenityNickName },
  }),

  /** "Pool, Floor 3, North Tower". */
  getFullLocation: ({ location, locationFloorName, locationSpace }: Place) =>
    [locationSpace, locationFloorName && `${strings.common.floor} ${locationFloorName}`, location]
      .filter(Boolean)
      .join(', '),

  getAvailableForString(availableToUserType?: Text) {
    const { rows } = strings.amenities.amenities;
    return availableToUserType === 'EmployeeAndOccupant'
      ? rows.availableToUserTypeEmployeeAndOccupant
      : rows.availableToUserTypeEmployeeOnly;
  },

  /** A colour of `Tag`. */
  getStatusTagColor: (amenityStatus?: Text) =>
    ({ active: 'green', inactive: 'yellow' })[amenityStatus?.toLowerCase() ?? ''] ?? 'orange',
} satisfies ListModel<AmenityRow> & Record<string, unknown>;

const tenantProperties = {
  id: 'int',
  amenityName: 'string',
  ...place,
  isBookableFromTenantPortal: 'bool',
  allowTenantReservationByPhone: 'bool',
  tenantReservationPhoneNumber: 'string?',
  allowTenantReservationByEmail: 'bool',
  tenantReservationEmail: 'string?',
  allowTenantReservationByTicket: 'bool',
  allowTenantReservationByExternalLink: 'bool',
  externalLinkUrl: 'string?',
  amenityImage: 'AmenityImage?',
} as const;

export type TenantAmenityRow = RowOf<typeof tenantProperties>;

/** The amenities that the server offers to a tenant. */
export const TenantAmenity = {
  baseUrl: 'Amenities',
  listUrl: '/Amenities',
  permissionsKey: 'tenantAmenity-permissions',
  detailsKey: 'tenantAmenity-details',
  schema: { name: 'TenantAmenity', primaryKey: 'id', properties: tenantProperties },
  getDetailsRoute: ({ id, amenityName }: TenantAmenityJson) => ({
    route: 'TenantAmenityDetail',
    params: { id, amenityName },
  }),
} satisfies ListModel<TenantAmenityRow>;
