import type { Hono } from 'hono';
import type { OwnerKind, Space } from '../company';
import {
  buildingOf,
  buildings,
  byId,
  employees,
  leaseName,
  leaseOf,
  leases,
  ownerOf,
  owners,
  parkings,
  pick,
  spaces,
  storages,
  tenants,
  told,
  units,
} from '../company';
import { dayAgo } from '../dates';
import type { Column } from '../lists';
import { addList } from '../lists';
import { addFile, addRecord, recordFiles } from '../records';
import { isTenant, needManager, refuse } from '../session';
import { drawnDocument, drawnPicture } from './files';
import { buildingForTenants, tenantBuildings } from './tenantHome';

type Building = (typeof buildings)[number];
type Owner = (typeof owners)[number];

const uploaderId = employees[0]!.userId;
const drawn = (documentType: string, entityId: number, fileName: string) =>
  addFile({ documentType, entityId, fileName, uploaderId, url: drawnDocument(fileName) });

// Buildings

const text = { typeName: 'string' } as const;
const chip: Column = { typeName: 'string', filterable: true, isDefaultFilter: true };
const choice: Column = { typeName: 'string', filterable: true };
const pickOne: Column = { typeName: 'enum', filterable: true };
const amount: Column = { typeName: 'decimal', filterable: true };

const spacesIn = <T extends Space>(all: T[], { id }: Building) => all.filter((one) => one.buildingId === id);
const addressOf = ({ address, city, province }: Building) => `${address}, ${city}, ${province}`;
/** The last building has none. */
const pictureOf = (building: Building) =>
  building === buildings.at(-1) ? null : drawnPicture(building.name);

const buildingRow = (building: Building) => ({
  id: building.id,
  name: building.name,
  address: building.address,
  city: building.city,
  province: building.province,
  country: 'Canada',
  numberOfApartments: spacesIn(units, building).length,
  numberOfParking: spacesIn(parkings, building).length,
  numberOfStorage: spacesIn(storages, building).length,
  buildingOwnershipType: ownerOf(building).kind,
  ownerName: ownerOf(building).name,
  imagePreviewUrl: pictureOf(building),
});

function addBuildings(api: Hono) {
  for (const { id, name } of buildings) {
    drawn('BuildingDocument', id, `Fire safety plan ${name}.pdf`);
    drawn('BuildingDocument', id, 'House rules.pdf');
  }
  addList(api, 'Buildings', {
    rows: (user) => (isTenant(user) ? tenantBuildings(user) : buildings.map(buildingRow)),
    columns: {
      name: chip,
      city: chip,
      address: text,
      province: choice,
      buildingOwnershipType: pickOne,
      ownerName: choice,
    },
  });
  addRecord(api, 'Buildings', {
    rows: () => buildings,
    documentType: 'BuildingDocument',
    permissions: () => ({ canViewDocuments: true, canCreateDocuments: true, canUpdateBuilding: true }),
    details(building, user) {
      const { id, name } = building;
      const shared = { addressLocation: addressOf(building), imageUrl: pictureOf(building) };
      if (isTenant(user)) return { id, name, ...shared, ...buildingForTenants };
      const comments = 'The roof was renewed two years ago.\nKeys of the boiler room: at the office.';
      return {
        ...told({ id, name, comments }, building),
        ...shared,
        buildingCode: `B-${100 + building.id}`,
        timeZoneName: 'Eastern Time (US & Canada)',
        enableDaylightSavingTime: true,
        streetNumber: building.address.split(' ')[0],
        zipCode: pick(['H2J 2K7', 'K1N 5P6', 'G1K 3Y2', 'B3H 1A1'], building.id - 1),
        city: building.city,
        landlords: [{ landlordName: ownerOf(building).name }],
        buildingOwnershipType: ownerOf(building).kind,
        ownerName: ownerOf(building).name,
      };
    },
  });
  api.get('/Buildings/:id/ListingContacts', (c) =>
    c.json({
      list: [2, Number(c.req.param('id')) - 1].map((index) => {
        const { id, name, email, phone, jobTitle } = pick(employees, index);
        const [firstName, lastName] = name.split(' ');
        return {
          id,
          title: jobTitle,
          firstName,
          lastName,
          formattedPhoneNumber: phone,
          email,
          agentType: 'Employee',
          language: index % 2 ? 'French' : 'English',
        };
      }),
    }),
  );
  api.get('/Buildings/:id/EmergencyContacts', (c) =>
    c.json({
      list: [1, 3].map((index) => {
        const { id, name, email, phone, jobTitle } = employees[index]!;
        return {
          id,
          title: jobTitle,
          fullName: name,
          phoneNumber: phone,
          phoneNumberExtension: index === 1 ? '12' : null,
          email: index === 1 ? email : null,
        };
      }),
    }),
  );
}

// Spaces

const picturesOf = (id: number) =>
  recordFiles.filter(
    ({ documentType, entityId, list }) =>
      documentType === 'UnitDocument' && entityId === id && list === 'Images',
  );

const tenantsOf = (tenantIds: number[] = []) => tenants.filter(({ id }) => tenantIds.includes(id));

/** What a space's row and its page both tell. */
function unitFacts(space: Space) {
  const isUnit = space.type === 'Apartment';
  return {
    spaceType: space.type,
    spaceCode: `${space.type[0]}-${space.id}`,
    apartmentType: isUnit ? 'Residential' : null,
    renovationStatus: pick(['Ready', 'Ready', 'UnderRepairing', 'ToBeAssessed'], space.id),
    buildingName: buildingOf(space).name,
    floorName: isUnit ? space.floor : '-1',
    area: space.area,
    numberOfBedrooms: space.bedrooms,
    numberOfBathrooms: space.bathrooms,
    currentPrice: leaseOf(space) ? space.rent : 0,
    marketPrice: space.rent + 50,
  };
}

function spaceRow(space: Space) {
  const [lease, [picture]] = [leaseOf(space), picturesOf(space.id)];
  return {
    id: space.id,
    name: space.name,
    ...unitFacts(space),
    vacantStatus: lease ? 'Occupied' : 'Vacant',
    city: buildingOf(space).city,
    currentTenants: tenantsOf(lease?.tenantIds).map(({ name }) => name),
    featuredImage: picture ? { id: picture.id, url: picture.url, previewUrl: picture.url } : null,
  };
}

const leasesOf = ({ id }: Space, status: string) =>
  leases
    .filter((lease) => lease.status === status)
    .filter(({ unitId, parkingId, storageId }) => [unitId, parkingId, storageId].includes(id))
    .map((lease) => ({
      leaseAgreementId: lease.id,
      leaseName: leaseName(lease),
      tenants: tenantsOf(lease.tenantIds).map((tenant) => ({
        id: tenant.id,
        tenantName: tenant.name,
        addedOn: lease.start,
      })),
      start: lease.start,
      end: lease.end,
      moveInDate: lease.start,
      moveOutDate: lease.status === 'Expired' ? lease.end : null,
    }));

function addSpaces(api: Hono) {
  // Every fifth unit waits for its photographer.
  for (const { id, name } of units.filter(({ id }) => id % 5)) {
    for (const room of ['Living room', 'Kitchen', 'Bedroom']) {
      const fileName = `${room} of ${name}`;
      addFile({
        documentType: 'UnitDocument',
        entityId: id,
        list: 'Images',
        fileName,
        uploaderId,
        url: drawnPicture(fileName),
      });
    }
    if (id < 105) drawn('UnitDocument', id, `Inspection of ${name}.pdf`);
  }

  const kinds = { Units: units, Parkings: parkings, Storage: storages };
  for (const [name, all] of Object.entries(kinds))
    addList(api, `Units/${name}`, {
      rows: () => all.map(spaceRow),
      columns: {
        buildingName: chip,
        name: chip,
        city: choice,
        vacantStatus: pickOne,
        renovationStatus: pickOne,
        currentPrice: amount,
        currentTenants: { typeName: 'string[]', filterable: true },
      },
      permissions: { canViewDetails: true, canViewCurrentPrice: true },
    });

  addRecord(api, 'Units', {
    rows: () => spaces,
    documentType: 'UnitDocument',
    permissions: () => ({
      canEditSpace: true,
      canViewCurrentPrice: true,
      canViewEventualPrice: true,
      canViewDocuments: true,
      canCreateDocuments: true,
    }),
    documentsName: 'unitDocuments',
    details: (space) => ({
      ...told({ id: space.id, name: space.name, comments: '' }, space),
      ...unitFacts(space),
      addressLocation: addressOf(buildingOf(space)),
      monthlyPrice: space.rent,
      listingType: 'Auto',
      availableDateMode: 'Auto',
      ...(space.type === 'Apartment' && {
        apartmentSubType: 'MultiResidential',
        sideFacing: pick(['South', 'East', 'NorthWest'], space.id),
        marketPricePerSqft: (space.rent + 50) / space.area,
        currentPricePerSqft: space.rent / space.area,
        currentPriceLeasePaymentPeriod: 'Monthly',
        eventualPrice: null,
        balcony: true,
        highCeilings: space.id % 2 === 0,
        fireplace: 'None',
        kitchenType: 'Kitchenette',
        floorType: 'HardwoodFlooring',
        fridge: true,
        stove: true,
        washer: space.id % 3 === 0,
        heatingIncluded: true,
        hotWaterIncluded: true,
        wifi: 'Available',
        heating: 'ElectricalHeating',
        furnished: 'No',
        youtubeId: space.id % 2 ? 'aqz-KE-bpKQ' : null,
        videoType: 'Youtube',
        planId: space.id,
        planUrl: drawnDocument(`Plan of ${space.name}.pdf`),
        planFileName: `Plan of ${space.name}.pdf`,
        virtualTourUrl: `https://tours.sample.test/${space.id}`,
      }),
      activeLeases: leasesOf(space, 'Active'),
      upcomingLeases: leasesOf(space, 'Upcoming'),
      pastLeases: leasesOf(space, 'Expired'),
    }),
  });
  api.post('/Units/:id/Images/BulkUploadReorder', async (c) => {
    needManager(c);
    const order: { id: number }[] = await c.req.json();
    const own = picturesOf(Number(c.req.param('id')));
    const moved = order.map(({ id }) => byId(own, id) ?? refuse(404, 'This picture does not exist.'));
    for (const picture of own) recordFiles.splice(recordFiles.indexOf(picture), 1);
    recordFiles.push(...moved);
    return c.json({});
  });

  addList(api, 'Listing/Units', {
    rows: () =>
      units
        .filter((unit) => !leaseOf(unit))
        .map((unit, index) => ({
          id: unit.id,
          name: unit.name,
          buildingName: buildingOf(unit).name,
          status: pick(['Live', 'Queued', 'Candidate'], index),
          priority: pick(['High', 'Normal', 'Medium'], index),
          monthlyPrice: unit.rent + 50,
          estimateMonthlyPrice: null,
          numberOfBedrooms: unit.bedrooms,
          numberOfBathrooms: unit.bathrooms,
          area: unit.area,
          unitType: 'Residential',
        })),
    columns: { buildingName: chip, name: text, status: pickOne, priority: pickOne, monthlyPrice: amount },
  });
}

// Owners

const ownedBy = ({ id }: Owner) => buildings.filter(({ ownerId }) => ownerId === id);
/** Two units of the condominium belong to the second owner. */
const condoUnitsOf = ({ id }: Owner) =>
  id === owners[1]!.id ? units.filter(({ buildingId }) => buildingId === 3).slice(0, 2) : [];
const nameOfUnit = (unit: Space) => `${buildingOf(unit).name} ${unit.name}`;

const ownerRow = (owner: Owner) => ({
  id: owner.id,
  name: owner.name,
  email: owner.email,
  mobileNumber: owner.phone,
  address: `${owner.id * 3} avenue du Parc, Montréal, Québec`,
  numberOfBuildings: ownedBy(owner).length,
  numberOfUnits: condoUnitsOf(owner).length,
  numberOfCompanies: owner === owners[0] ? 1 : 0,
  balance: owner.id % 2 ? 1250.5 : 0,
  unBilledBalance: owner.id % 2 ? 0 : 310,
  companyLegalName: owner.kind === 'Owner' ? null : owner.name,
  primaryContact: owner.kind === 'Company' ? 'Paul Lambert' : null,
  isDefaultCompany: owner === owners[2],
  federalTaxNumber: `${owner.id}1234567 RT0001`,
  provincialTaxNumber: `${owner.id}12345678 TQ0001`,
  fiscalYearEndDate: '2026-12-31',
  note: owner.kind === 'Association' ? 'The yearly meeting is in May.' : null,
});

function ownerDetails(owner: Owner) {
  const row = ownerRow(owner);
  const [firstName, ...lastName] = owner.name.split(' ');
  const properties = [
    ...ownedBy(owner).map((building) => ({
      buildingId: building.id,
      propertyName: building.name,
      propertyType: 'Building',
      address: addressOf(building),
    })),
    ...condoUnitsOf(owner).map((unit) => ({
      propertyName: nameOfUnit(unit),
      propertyType: 'Condo unit',
      address: addressOf(buildingOf(unit)),
    })),
  ];
  const person = {
    firstName,
    lastName: lastName.join(' '),
    phoneNumber: owner.phone,
    phoneNumberExtension: '204',
    coOwners:
      owner === owners[0]
        ? [
            {
              id: 1,
              name: 'Samuel Osei',
              mobileNumber: owner.phone,
              email: 'samuel.osei@sample.test',
              language: 'English',
            },
          ]
        : [],
    propertyList: properties,
    companyShareList: owner === owners[0] ? [{ name: owners[3]!.name, sharePercentage: 0.07 }] : [],
  };
  const company = {
    isDefaultCompany: row.isDefaultCompany,
    invoiceMemo: 'Payable within 30 days.',
    invoiceMemoFr: 'Payable dans les 30 jours.',
    companyBuildingList: properties,
    shareHoldersList:
      owner === owners[3]
        ? [
            { stakeholderId: owners[0]!.id, stakeholderName: owners[0]!.name, sharePercentage: 0.07 },
            { stakeholderName: 'Harbour Family Trust', sharePercentage: 0.93 },
          ]
        : [],
  };
  const taxes = {
    companyLegalName: row.companyLegalName,
    federalTaxNumber: row.federalTaxNumber,
    provincialTaxNumber: row.provincialTaxNumber,
  };
  return {
    stakeholderId: owner.id,
    stakeholderName: owner.name,
    language: owner.id % 2 ? 'fr' : 'en',
    stakeholderAddress: { addressLocation: row.address, formattedPhoneNumber: owner.phone, faxNumber: null },
    mobileNumber: owner.phone,
    email: owner.email,
    ...told({ internalNotes: 'Prefers to be called in the morning.' }, owner),
    ...{
      Owner: person,
      Company: { ...company, ...taxes },
      Association: { ...taxes, fiscalYearEndDate: row.fiscalYearEndDate },
    }[owner.kind],
  };
}

function addOwners(api: Hono) {
  const kinds: [list: string, kind: OwnerKind][] = [
    ['Owners', 'Owner'],
    ['Companies', 'Company'],
    ['Associations', 'Association'],
  ];
  for (const [list, kind] of kinds) {
    const all = owners.filter((owner) => owner.kind === kind);
    const documentType = `Stakeholder${kind}Document`;
    for (const { id } of all) drawn(documentType, id, 'Management contract.pdf');
    addList(api, `Stakeholders/${list}`, {
      rows: () => all.map(ownerRow),
      // Each kind is searched by columns of its own.
      columns: {
        name: chip,
        ...(kind === 'Owner' ? { email: text } : { companyLegalName: text, federalTaxNumber: text }),
        address: text,
        balance: amount,
      },
    });
    addRecord(api, `Stakeholders/:id/${kind}`, {
      rows: () => all,
      details: ownerDetails,
      documentType,
      permissions: () => ({ canEdit: true }),
      change: (owner, { internalNotes }) => Object.assign(owner, { internalNotes }),
    });
  }
  api.get('/Stakeholders/:id/Association/Members', (c) =>
    c.json({
      list: tenants.slice(20, 24).map(({ id, name }, index) => ({
        id,
        name,
        role: pick(['President', 'Treasurer', 'Secretary'], index),
        startDate: dayAgo(900 - index * 200),
        endDate: index === 3 ? dayAgo(30) : null,
        status: index === 3 ? 'Inactive' : 'Active',
      })),
    }),
  );

  const optionsOf = (kind: OwnerKind) =>
    owners.filter((owner) => owner.kind === kind).map(({ id, name }) => ({ id, name }));
  api.get('/Stakeholders/StatementReportOptions', (c) =>
    c.json({
      data: {
        owners: optionsOf('Owner'),
        companies: optionsOf('Company'),
        statementDateRangeOptions: ['CurrentMonth', 'OtherMonth', 'CustomRange'],
      },
    }),
  );
  const ownerFor = (id: string) => byId(owners, id) ?? refuse(404, 'This owner does not exist.');
  api.get('/Stakeholders/:id/StatementReportOptions', (c) => {
    const owner = ownerFor(c.req.param('id'));
    return c.json({
      data: {
        buildings: ownedBy(owner).map(({ id, name }) => ({ id, name })),
        condoUnits: condoUnitsOf(owner).map((unit) => ({ id: unit.id, name: nameOfUnit(unit) })),
      },
    });
  });
  api.post('/Stakeholders/:id/Action/Export/StatementReport', async (c) => {
    needManager(c);
    const owner = ownerFor(c.req.param('id'));
    const { buildingIds, condoUnitids, year, month } = await c.req.json();
    const places = [
      ...ownedBy(owner).filter(({ id }) => buildingIds.includes(id)),
      ...condoUnitsOf(owner)
        .filter(({ id }) => condoUnitids.includes(id))
        .map((unit) => ({ name: nameOfUnit(unit) })),
    ];
    if (!places.length) refuse(400, 'There is nothing to report on.');
    const lines = [`Statement of ${owner.name}`, `${year}-${month}`, ...places.map(({ name }) => name)];
    return c.json({
      response: {
        fileName: '"Statement.txt"',
        contentType: 'text/plain',
        fileContent: Buffer.from(lines.join('\n')).toString('base64'),
      },
    });
  });
}

export function addProperties(api: Hono) {
  addBuildings(api);
  addSpaces(api);
  addOwners(api);
}
