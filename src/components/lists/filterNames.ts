import { getText } from '#/core/texts/strings';

type Row = {
  /** Texts of the section `searchFilterNames`, by filter key. */
  names?: Record<string, string>;
  icons?: Record<string, string>;
  /** Texts of the section `search`, or full paths. */
  hints?: Record<string, string>;
  /** What keys get that the row does not name; without it they get nothing. */
  icon?: string;
  hint?: string;
  /** Keys that the row does not name are looked up under their own name. */
  usesKeys?: boolean;
};

const [building, unit, person, city, lease, generic] = [
  'office-building-outline',
  'door',
  'account-outline',
  'city-variant-outline',
  'file-document-outline',
  'filter-variant',
];

const owner: Row = {
  names: { name: 'name', buildingName: 'buildings', unitName: 'unit' },
  icons: { buildingName: building, name: person, unitName: unit },
  icon: generic,
  hint: 'placeholder',
  usesKeys: true,
};

/** The words and pictures of a list's filters, by the name of the list: "name" is a building here, a person there. */
const views: Record<string, Row> = {
  Buildings: {
    names: { city: 'city', name: 'buildings' },
    icons: { city, name: building },
    hints: { name: 'placeholderBuilding', city: 'placeholderCity' },
  },
  Apartment: {
    names: { city: 'city', buildingName: 'buildings', name: 'unit' },
    icons: { city, buildingName: building, name: unit },
    hints: { city: 'placeholderCity', buildingName: 'placeholderBuilding', name: 'placeholderName' },
  },
  StorageUnit: {
    names: { city: 'city', buildingName: 'buildings', name: 'storage' },
    icons: { city, buildingName: building, name: 'archive-outline' },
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
      name: 'parking',
      currentTenantCarDetailsLicensePlateNumber: generic,
      currentTenantCarDetailsParkingStickerNumber: generic,
    },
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
    icons: { buildingName: building, unitName: unit },
    icon: generic,
    hints: {
      buildingName: 'placeholderBuilding',
      unitName: 'placeholderUnit',
      listingSourceGroup: 'placeholderlistingSourceGroup',
      status: 'placeholderStauts',
    },
  },
  Employees: {
    names: {
      buildings: 'buildings',
      name: 'employeeName',
      jobTitle: 'jobTitle',
      projectName: 'projectName',
      email: 'email',
    },
    icons: { buildings: building, name: person },
    icon: generic,
    hints: { buildings: 'placeholderBuilding' },
    hint: 'placeholder',
  },
  Tenants: {
    names: { buildings: 'buildings', units: 'units', name: 'name' },
    icons: { buildings: building, units: unit, name: person },
    hints: { buildings: 'placeholderBuilding', units: 'placeholderUnit', name: 'placeholderName' },
  },
  Leases: {
    names: { buildings: 'buildings', units: 'units', name: 'name', tenants: 'tenants' },
    icons: { buildings: building, units: unit, tenants: person, name: lease },
    hints: {
      buildings: 'placeholderBuilding',
      units: 'placeholderUnit',
      name: 'placeholderName',
      tenants: 'placeholderTenant',
    },
  },
  Amenities: {
    names: { amenityStatus: 'status', location: 'amenityLocation' },
    icons: { occupantBookable: lease },
    icon: generic,
    hints: { amenityStatus: 'searchFilterNames.status', location: 'searchFilterNames.location' },
    usesKeys: true,
  },
  Reservations: {
    names: { subStatus: 'reservationSubStatus', location: 'reservationLocation' },
    icon: generic,
    hints: { amenityStatus: 'searchFilterNames.status', location: 'searchFilterNames.amenityLocation' },
    usesKeys: true,
  },
  IndividualOwner: owner,
  CondoAssociation: owner,
  CorporateOwner: owner,
};

/** For every other list. */
const general: Row = {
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
    tenants: person,
    employeeName: person,
    tenantName: person,
    id: 'identifier',
    generatedId: 'identifier',
    city,
    leaseAgreementName: lease,
  },
  icon: generic,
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
  },
  hint: 'placeholder',
  usesKeys: true,
};

const viewOf = (listViewName = '') => views[listViewName] ?? general;

/** The name on a filter's chip. */
export function getStickFilterName(key: string, listViewName?: string) {
  const { names, usesKeys } = viewOf(listViewName);
  return getText(`searchFilterNames.${names?.[key] ?? (usesKeys ? key : '')}`)?.trim() ?? '';
}

/** The icon of a filter's chip and of its search field. */
export function getIcon(key: string, listViewName?: string): string | undefined {
  const { icons, icon } = viewOf(listViewName);
  return icons?.[key] ?? icon;
}

/** What the search field of a filter's options asks for. */
export function getSearchPlaceholder(key: string, listViewName?: string) {
  const { hints, hint, usesKeys } = viewOf(listViewName);
  const name = hints?.[key] ?? hint ?? (usesKeys ? `searchFilterNames.${key}` : '');
  return getText(name.includes('.') ? name : `search.${name}`) ?? '';
}
