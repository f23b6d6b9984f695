import { records } from '#/components/documents/records';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

/** The rights that come with a building's details. */
export type BuildingPermissions = Partial<
  Record<'canViewDocuments' | 'canCreateDocuments' | 'canUpdateBuilding', boolean>
>;

type Text = string | null;

/** A building as the server tells it. */
export interface BuildingJson {
  id: number;
  name: string;
  /** The internal notes. */
  comments?: Text;
  buildingCode?: Text;
  timeZoneName?: Text;
  enableDaylightSavingTime?: boolean | null;
  /** The whole address. */
  addressLocation?: Text;
  streetNumber?: Text;
  zipCode?: Text;
  city?: Text;
  addressLine2?: Text;
  landlords?: { landlordName: string }[] | null;
  buildingOwnershipType?: Text;
  ownerName?: Text;
  imageUrl?: Text;
}

const properties = {
  id: 'int',
  name: 'string?',
  city: 'string?',
  province: 'string?',
  country: 'string?',
  numberOfApartments: 'int?',
  numberOfParking: 'int?',
  numberOfStorage: 'int?',
  address: 'string?',
  buildingOwnershipType: 'string?',
  imagePreviewUrl: 'string?',
} as const;

export type BuildingRow = RowOf<typeof properties>;

export const Building = {
  ...records.building,
  filtersKey: 'building-filters',
  permissionsKey: 'building-permissions',
  useMetadata: true,
  modelKey: 'buildings.filter',
  schema: { name: 'Building', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, name }: BuildingJson, permissions?: BuildingPermissions) => ({
    route: permissions?.canViewDocuments ? 'BuildingsDetails' : 'BuildingsDetailsNoDocument',
    params: { id, name },
  }),

  getBuildingType(ownershipType?: Text) {
    const { association, company, owner } = strings.buildings.buildingType;
    return { Association: association, Company: company, Owner: owner }[ownershipType ?? ''] ?? '';
  },

  getGeneralProfileCard(building: BuildingJson) {
    const labels = strings.buildingDetail;
    const { enableDaylightSavingTime: hasSummerTime } = building;
    return KeyValueCard.rows([
      [labels.buildingName, building.name],
      [labels.buildingCode, building.buildingCode],
      [labels.timeZone, building.timeZoneName],
      [
        labels.dayLightSaving,
        hasSummerTime == null ? null : hasSummerTime ? labels.enabled : labels.disabled,
      ],
      [labels.address, building.addressLocation],
      [labels.civicNumber, building.streetNumber],
      [labels.zipCode, building.zipCode],
      [labels.city, building.city],
      [labels.additionalAddressInformation, building.addressLine2],
    ]);
  },

  getLandlordCard: ({ landlords }: BuildingJson) =>
    landlords?.map(({ landlordName }) => KeyValueCard.state(landlordName, null)),

  getOwnershipTypeData: ({ buildingOwnershipType, ownerName }: BuildingJson) =>
    KeyValueCard.rows([
      [strings.buildings.row.ownershipType, Building.getBuildingType(buildingOwnershipType)],
      [strings.buildingDetail.ownerName, ownerName],
    ]),
} satisfies ListModel<BuildingRow> & Record<string, unknown>;

/** Whom to call when something happens in a building. */
export interface EmergencyContactJson {
  id: number;
  /** The position. */
  title?: Text;
  fullName: string;
  phoneNumber?: Text;
  phoneNumberExtension?: Text;
  email?: Text;
}

export const EmergencyContact = {
  baseUrl: 'Buildings',
  urlSuffix: 'EmergencyContacts',
  detailsKey: 'emergency-contact-details',
} satisfies ListModel;

/** Who lets a building's units. */
export interface ListingContactJson {
  id: number;
  /** The position. */
  title?: Text;
  firstName: string;
  lastName: string;
  formattedPhoneNumber?: Text;
  email?: Text;
  agentType?: Text;
  language?: Text;
}

export const ListingContact = {
  baseUrl: 'Buildings',
  urlSuffix: 'ListingContacts',
  detailsKey: 'listing-contact-details',
} satisfies ListModel;
