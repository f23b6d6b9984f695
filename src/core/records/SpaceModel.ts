import { getText, strings } from '../texts/strings';

/** An apartment, parking or storage space of a lease or lead. */
export interface Space {
  id: number | string;
  name: string;
  /** "Apartment", "Parking" or "StorageUnit". */
  type: string;
  appartmentSubType?: string;
  start?: string;
  end?: string;
  buildingName?: string;
  status: string | null;
  subStatus: string | null;
  spaceType: string;
  spaceName: string;
  numberOfBathrooms?: number;
  numberOfBedrooms?: number;
  area?: number;
  apartmentType?: string;
}

type Text = string | number | null | undefined;

const isGiven = (value: Text) => value !== null && value !== undefined && value !== '';

const stateFromJson = (json: any): Space => ({
  id: json.spaceId || json.leaseClauseChainId,
  name: json.spaceName,
  type: json.spaceType,
  appartmentSubType: json.appartmentSubType,
  start: json.start,
  end: json.end,
  buildingName: json.buildingName,
  status: json.leaseClausesStatus ?? null,
  subStatus: json.leaseClausesSubStatus ?? null,
  spaceType: json.spaceType,
  spaceName: json.spaceName,
  numberOfBathrooms: json.numberOfBathrooms,
  numberOfBedrooms: json.numberOfBedrooms,
  area: json.area,
  apartmentType: json.apartmentType,
});

export const SpaceModel = {
  stateFromJson,
  fromJson: (json: any) => (json ? stateFromJson(json) : null),
  fromJsonArray: (list: any[] | null | undefined) => (list ?? []).map(stateFromJson),

  textForType(type: string) {
    const { spaceTypeApartment, spaceTypeParking, spaceTypeStorageUnit } = strings.leaseDetails.spaces;
    const labels: Record<string, string> = {
      Apartment: spaceTypeApartment,
      Parking: spaceTypeParking,
      StorageUnit: spaceTypeStorageUnit,
    };
    return labels[type];
  },

  textForApartmentSubType: (subType: string) =>
    getText(`leaseDetails.spaces.apartmentSubType_${subType}`) ?? '',

  /** Where a ticket is, in one line: "Elm Court, Floor 3, Unit 302". What is not known is left out. */
  textForShortLocation(locationType: string, floor: Text, unit: Text, commonArea: Text, building: Text) {
    const labels = strings.tickets.row;
    const withLabel = (label: string, value: Text) => (isGiven(value) ? `${label} ${value}` : null);
    const places: Record<string, Text[]> = {
      Apartment: [withLabel(labels.floor, floor), withLabel(labels.unit, unit)],
      CommonArea: [commonArea],
    };
    return [building, ...(places[locationType] ?? [])].filter(isGiven).join(', ');
  },

  textForAddressLocation: (building: string, address: string) => `${building}, ${address}`,

  /** The spaces of each building, in the order in which the buildings first appear. */
  groupSpacesByBuilding<T extends { buildingName?: string | null }>(spaces: T[]) {
    const groups = new Map<string, T[]>();
    for (const space of spaces)
      if (space.buildingName)
        groups.set(space.buildingName, [...(groups.get(space.buildingName) ?? []), space]);
    return groups;
  },
};
