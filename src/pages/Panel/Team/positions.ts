import { constants } from '#/core/constants';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

export interface Position {
  id: number;
  employeeName: string;
  latitude: number;
  longitude: number;
  created: string;
}

/** Where the buildings are, and where employees were, each with the newest position first. */
export interface TeamPositions {
  buildingGeolocations?: {
    buildingId: number;
    buildingName: string;
    unitsCount: number;
    latitude: number;
    longitude: number;
  }[];
  employeeGeolocations?: { employeeName: string | null; locations: Position[] }[];
}

/** When a phone reported, in English to the second. French has an order of its own, and no "pm". */
export const reportTime = (created?: string | null) =>
  toDateDisplayFormat(
    created,
    strings.getLanguage() === 'en' ? constants.date.fullDateTimeFormate : constants.date.fullFormat,
  );

/** The team map: one record with all positions, kept for when there is no connection. */
export const TeamMapModel = {
  baseUrl: 'Geolocation/EmployeeGeoLocations',
  urlSuffix: 'AdvancedFilters',
  detailsMethod: 'POST',
  // As every list asks, which this address belongs to.
  detailsBody: { filters: [], globalSearch: null },
  detailsKey: 'teammap-data',
  filtersKey: 'teammap-filters',
  useMetadata: true,
  modelKey: 'teamMap.filters',
  schema: { name: 'TeamMap', primaryKey: 'id', properties: { id: 'int' } },
} satisfies ListModel;

const properties = {
  id: 'int',
  accuracy: 'float?',
  batteryValue: 'float?',
  buildings: 'string?',
  created: 'string?',
  employeeName: 'string?',
  eventDescription: 'string?',
  isCharging: 'bool?',
  isWiFiConnected: 'bool?',
  jobTitle: 'string?',
  latitude: 'float?',
  longitude: 'float?',
  projectName: 'string?',
  provider: 'string?',
  speed: 'float?',
  userId: 'int?',
} as const;

export type LocationLogRow = RowOf<typeof properties>;

/** What the phones of employees reported. */
export const LocationLogs = {
  baseUrl: 'Geolocation',
  filtersKey: 'locations-filters',
  permissionsKey: 'locations-permissions',
  useMetadata: true,
  modelKey: 'teamMap.logs.filters',
  schema: { name: 'LocationLogs', primaryKey: 'id', properties },
} satisfies ListModel<LocationLogRow>;
