import { records } from '#/components/documents/records';
import type { ListModel, RowOf } from '#/network/ListModel';
import { unitCards } from './unitCards';
import { unitPrices } from './unitPrices';
import { unitTexts } from './unitTexts';

/** What a building is let in: units, parkings and storages. One record serves all three. */
export type SpaceType = 'Apartment' | 'Parking' | 'StorageUnit';

/** The rights that come with a unit's details. */
export type UnitPermissions = Partial<
  Record<
    | 'canEditSpace'
    | 'canViewCurrentPrice'
    | 'canViewEventualPrice'
    | 'canViewDocuments'
    | 'canCreateDocuments',
    boolean
  >
>;

export interface UnitLease {
  leaseAgreementId: number;
  leaseName: string;
  tenants?: { id: number; tenantName: string; addedOn?: string | null }[] | null;
  start?: string | null;
  end?: string | null;
  moveInDate?: string | null;
  moveOutDate?: string | null;
}

type Price = 'marketPrice' | 'currentPrice' | 'eventualPrice';

/** A space as the server tells it. */
export interface UnitJson
  extends Partial<
    Record<
      | Price
      | `${Price}PerSqft`
      | 'monthlyPrice'
      | 'estimateMonthlyPrice'
      | 'currentPriceCommercial'
      | 'baseRent'
      | 'additionalRent'
      | 'currentGrossRent'
      | 'eventualGrossRent'
      | 'area'
      | 'numberOfBedrooms'
      | 'numberOfBathrooms',
      number | null
    >
  > {
  id: number;
  name: string;
  spaceType?: SpaceType;
  apartmentType?: 'Residential' | 'Commercial';
  addressLocation?: string | null;
  /** The first one is the featured picture. */
  images?: { id: number; url: string; previewUrl: string }[] | null;
  /** The internal notes. */
  comments?: string | null;
  activeLeases?: UnitLease[] | null;
  upcomingLeases?: UnitLease[] | null;
  pastLeases?: UnitLease[] | null;
  /** Amenities and all that only shows in a card. */
  [other: string]: any;
}

const properties = {
  id: 'int',
  vacantStatus: 'string?',
  buildingName: 'string?',
  floorName: 'string?',
  currentPrice: 'float?',
  marketPrice: 'float?',
  eventualPrice: 'float?',
  name: 'string?',
  renovationStatus: 'string?',
  estimateMonthlyPrice: 'float?',
  apartmentType: 'string?',
  spaceType: 'string?',
  spaceCode: 'string?',
  currentTenants: 'StringValue[]',
  featuredImage: 'FeaturedImage?',
} as const;

/** A row of the lists of units, parkings and storages. */
export type UnitRow = RowOf<typeof properties>;

const lists = {
  Apartment: { baseUrl: 'Units/Units', key: 'apartment', table: 'Apartment', texts: 'units' },
  Parking: { baseUrl: 'Units/Parkings', key: 'parking', table: 'Parking', texts: 'parking' },
  StorageUnit: { baseUrl: 'Units/Storage', key: 'storage', table: 'Storage', texts: 'storage' },
} as const;

/**
 * The list of one kind of space, and the details of any space. The functions beside it turn what the server
 * tells into texts, cards and prices.
 */
function unitModel(spaceType: SpaceType = 'Apartment'): ListModel<UnitRow> {
  const { baseUrl, key, table, texts } = lists[spaceType];
  return {
    ...records.unit,
    detailsUrl: records.unit.baseUrl,
    baseUrl,
    filtersKey: `${key}-filters`,
    permissionsKey: `${key}-permissions`,
    useMetadata: true,
    modelKey: `${texts}.filter`,
    schema: { name: table, primaryKey: 'id', properties },
    getDetailsRoute: ({ id, name }) => ({ route: 'UnitsDetails', params: { id, name } }),
  };
}

export const Unit = Object.assign(unitModel, { ...unitTexts, ...unitCards, ...unitPrices });
