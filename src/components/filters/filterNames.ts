import { names } from '#/core/names';
import { getText } from '#/core/texts/strings';

/** By filter key; "*" stands for all keys that are not named. */
type Table = Record<string, string>;

interface View {
  /** Chip names: texts of the section `searchFilterNames`. "=" is the text under the filter's own key. */
  names: Table;
  icons: Table;
  /** Of the field that searches a filter's options, where they are not the chip's. */
  fieldIcons?: Table;
  /** What that field says: texts of the section `search`, or of another one by its path. */
  hints: Table;
}

const building = 'office-building-outline';
const unit = 'door';
const person = 'account-outline';
const identifier = 'identifier';
const city = 'city-variant-outline';
const storage = 'archive-outline';
const parking = 'parking';
const lease = 'file-document-outline';
const generic = 'filter-variant';

const amenityKeys = [
  'amenityNickName',
  'locationSpace',
  'availableToBuildings',
  'availableToUserType',
  'multipleAttendersCapacity',
  'isBookable',
  'occupantBookable',
] as const;
const amenityHints = Object.fromEntries(amenityKeys.map((key) => [key, `searchFilterNames.${key}`]));
const amenityIcons = Object.fromEntries(
  ['amenityStatus', 'location', ...amenityKeys].map((key) => [key, generic]),
);

/** For every list without an entry of its own. */
const general: View = {
  names: {
    building: 'buildings',
    buildingName: 'buildings',
    locationBuilding: 'buildings',
    name: 'buildings',
    locationUnit: 'units',
    unitName: 'units',
    tenant: 'tenants',
    tenantName: 'tenants',
    taskName: 'taskname',
    timeTrackingProjectType: 'projectType',
    billedStatus: 'billstatus',
    billStatus: 'status',
    generatedId: 'id',
    affiliatedBuildings: 'affilatedBuildings',
    serviceTypes: 'serviceType',
    leaseAgreementName: 'leaseId',
    created: 'dateCreated',
    phoneNumber: 'phoneNumbers',
    parkings: 'parking',
    storages: 'storage',
    '*': '=',
  },
  icons: {
    locationBuilding: building,
    building,
    buildingName: building,
    affiliatedBuildings: building,
    buildings: building,
    name: building,
    locationUnit: unit,
    units: unit,
    unitName: unit,
    tenant: person,
    employeeName: person,
    tenantName: person,
    id: identifier,
    city,
    leaseAgreementName: lease,
    '*': generic,
  },
  fieldIcons: {
    tenant: person,
    employeeName: person,
    tenantName: person,
    tenants: person,
    id: identifier,
    generatedId: identifier,
    city,
    name: building,
    building,
    buildingName: building,
    affiliatedBuildings: building,
    locationBuilding: building,
    buildings: building,
    locationUnit: unit,
    units: unit,
    leaseAgreementName: lease,
    '*': generic,
  },
  hints: {
    locationBuilding: 'placeholderBuilding',
    buildingName: 'placeholderBuilding',
    building: 'placeholderBuilding',
    buildings: 'placeholderBuilding',
    affiliatedBuildings: 'placeholderBuilding',
    locationUnit: 'placeholderUnit',
    units: 'placeholderUnit',
    tenant: 'placeholderTenant',
    employeeName: 'placeholderTenant',
    tenantName: 'placeholderTenant',
    tenants: 'placeholderTenant',
    id: 'placeholderId',
    generatedId: 'placeholderId',
    city: 'placeholderCity',
    taskName: 'placeholderTaskName',
    payorName: 'placeholderpayorName',
    payeeName: 'placeholderpayeeName',
    projectName: 'placeholderProjectName',
    timeTrackingProjectType: 'placeholderProjectType',
    billableType: 'placeholderBillableType',
    billedStatus: 'placeholderBilledStatus',
    billStatus: 'placeholderStauts',
    leaseAgreementName: 'placeholderLease',
    vendorName: 'placeholderVendorName',
    serviceTypes: 'placeholderServiceType',
    approvalStatus: 'placeholderApprovalStatus',
    rateScore: 'placeholderRateScore',
    '*': 'placeholder',
  },
};

/** The words and pictures of a list's filters, by the name of the list: "name" is a building here, a person there. */
const views = {
  Buildings: {
    names: { city: 'city', name: 'buildings' },
    icons: { city, name: building },
    hints: { name: 'placeholderBuilding', city: 'placeholderCity' },
  },
  Apartment: {
    names: { city: 'city', buildingName: 'buildings', name: 'unit' },
    icons: { city, buildingName: building, name: unit },
    fieldIcons: { city, buildingName: building, name: unit, '*': generic },
    hints: { city: 'placeholderCity', buildingName: 'placeholderBuilding', name: 'placeholderName' },
  },
  StorageUnit: {
    names: { city: 'city', buildingName: 'buildings', name: 'storage' },
    icons: { city, buildingName: building, name: storage },
    hints: { city: 'placeholderCity', buildingName: 'placeholderBuilding', name: 'placeholderStorage' },
  },
  Parking: {
    names: {
      city: 'city',
      buildingName: 'buildings',
      name: 'parking',
      currentTenantCarDetailsLicensePlateNumber: 'plateNumber',
      currentTenantCarDetailsParkingStickerNumber: 'stickerNumber',
    },
    icons: {
      city,
      buildingName: building,
      name: parking,
      currentTenantCarDetailsLicensePlateNumber: generic,
      currentTenantCarDetailsParkingStickerNumber: generic,
    },
    fieldIcons: { city, buildingName: building, name: parking, '*': generic },
    hints: {
      city: 'placeholderCity',
      buildingName: 'placeholderBuilding',
      name: 'placeholderParking',
      currentTenantCarDetailsLicensePlateNumber: 'placeholderPlateNumber',
      currentTenantCarDetailsParkingStickerNumber: 'placeholderStickerNumber',
    },
  },
  Leads: {
    names: {
      buildingName: 'buildings',
      unitName: 'units',
      listingSourceGroup: 'listingSourceGroup',
      dateSubmitted: 'dateSubmitted',
      status: 'status',
    },
    icons: { buildingName: building, unitName: unit, '*': generic },
    hints: {
      buildingName: 'placeholderBuilding',
      unitName: 'placeholderUnit',
      listingSourceGroup: 'placeholderlistingSourceGroup',
      status: 'placeholderStauts',
    },
  },
  Employees: {
    names: { ...names('buildings', 'jobTitle', 'projectName', 'email'), name: 'employeeName' },
    icons: { buildings: building, name: person, '*': generic },
    fieldIcons: { buildings: building, '*': generic },
    hints: { buildings: 'placeholderBuilding', '*': 'placeholder' },
  },
  Tenants: {
    names: names('buildings', 'units', 'name'),
    icons: { buildings: building, units: unit, name: person },
    hints: { buildings: 'placeholderBuilding', units: 'placeholderUnit', name: 'placeholderName' },
  },
  Leases: {
    names: names('buildings', 'units', 'name', 'tenants'),
    icons: { buildings: building, units: unit, tenants: person, name: lease },
    hints: {
      buildings: 'placeholderBuilding',
      units: 'placeholderUnit',
      name: 'placeholderName',
      tenants: 'placeholderTenant',
    },
  },
  Amenities: {
    names: { ...names(...amenityKeys), amenityStatus: 'status', location: 'amenityLocation' },
    icons: { ...amenityIcons, occupantBookable: lease },
    fieldIcons: amenityIcons,
    hints: {
      ...amenityHints,
      amenityStatus: 'searchFilterNames.status',
      location: 'searchFilterNames.location',
    },
  },
  Reservations: {
    names: { subStatus: 'reservationSubStatus', location: 'reservationLocation', '*': '=' },
    icons: { '*': generic },
    hints: {
      ...amenityHints,
      amenityStatus: 'searchFilterNames.status',
      location: 'searchFilterNames.amenityLocation',
    },
  },
  Owners: {
    ...general,
    names: { name: 'name', buildingName: 'buildings', unitName: 'unit', '*': '=' },
  },
} satisfies Record<string, View>;

/** The lists that have their own. */
export type ListView = keyof typeof views;

const viewOf = (listViewName?: ListView): View => (listViewName ? views[listViewName] : general);
const find = (table: Table, key: string): string | undefined => table[key] ?? table['*'];

/** The name on a filter's chip. */
export function getStickFilterName(key: string, listViewName?: ListView) {
  const name = find(viewOf(listViewName).names, key);
  return name && getText(`searchFilterNames.${name === '=' ? key : name}`);
}

/** The icon on a filter's chip. A count takes its place. */
export const getSvgIcon = (key: string, count: number, listViewName?: ListView) =>
  count ? undefined : find(viewOf(listViewName).icons, key);

/** The icon of the field that searches a filter's options. */
export function getIcon(key: string, listViewName?: ListView) {
  const { icons, fieldIcons = icons } = viewOf(listViewName);
  return find(fieldIcons, key);
}

/** What that field says while it is empty. */
export function getSearchPlaceholder(key: string, listViewName?: ListView) {
  const hint = find(viewOf(listViewName).hints, key);
  return hint && getText(hint.includes('.') ? hint : `search.${hint}`);
}
