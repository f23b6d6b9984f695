import type { Hono } from 'hono';
import type { Lease } from '../company';
import { buildingOf, byId, leases, nextId, parkings, pick, storages, tenants, told, units } from '../company';
import { dayAgo, daysAgo } from '../dates';
import { addList, chip, names, pickOne, text } from '../lists';
import { addRecord } from '../records';
import { needManager, refuse } from '../session';

type Tenant = (typeof tenants)[number];

const leasesOf = ({ id }: Tenant) => leases.filter(({ tenantIds }) => tenantIds.includes(id));
/** The present lease, else the last one. */
const leaseOf = (tenant: Tenant) =>
  leasesOf(tenant).find(({ status }) => status === 'Active') ?? leasesOf(tenant).at(-1);

/** The names of the spaces that a lease is for. */
export const spaceNames = (lease?: Lease) => ({
  units: units.filter(({ id }) => id === lease?.unitId).map(({ name }) => name),
  parkings: parkings.filter(({ id }) => id === lease?.parkingId).map(({ name }) => name),
  storages: storages.filter(({ id }) => id === lease?.storageId).map(({ name }) => name),
});

function toRow(tenant: Tenant) {
  const lease = leaseOf(tenant);
  const unit = byId(units, lease?.unitId);
  const fields = {
    id: tenant.id,
    name: tenant.name,
    email: tenant.email,
    isActive: tenant.isActive,
    ...spaceNames(lease),
    buildings: unit ? [buildingOf(unit).name] : [],
    leaseStatus: lease?.status ?? 'None',
    isAcceptTermsOfService: tenant.isActive,
    isDelinquent: false,
    mobileNumber: tenant.phone,
    homeNumber: tenant.id % 4 ? null : `+1514555${6000 + tenant.id}`,
  };
  return told(fields, tenant);
}

function historyOf(tenant: Tenant, unitName?: string) {
  const email = tenant.email;
  const entries: [event: string, days: number, additionalData?: object][] = [
    ['Created', 400],
    [
      'InvitationEmailSent',
      398,
      { comment: `Name: ${tenant.name}, Email: ${email}, SendTo: ${email}`, manualSent: true },
    ],
    ['SignedUp', 397],
    ['AddedToUnit', 396, { unitId: tenant.unitId, unitName, moveInDate: dayAgo(396), newPrice: 1250 }],
    [
      'InfoUpdated',
      90,
      {
        updatedBy: 'Claire Fontaine',
        properties: [{ propertyName: 'Language', oldValue: 'English', newValue: 'French' }],
      },
    ],
    ['UnsubscribeNotification', 20, { comment: 'Unsubscribe, NotificationMethod: SMS' }],
  ];
  return entries.map(([event, days, additionalData], index) => ({
    tenantHistoryId: tenant.id * 10 + index,
    event,
    date: daysAgo(days),
    additionalData,
  }));
}

function details(tenant: Tenant) {
  const [firstName, ...lastNames] = tenant.name.split(' ');
  const unit = byId(units, tenant.unitId);
  const isFrench = tenant.id % 2 === 0;
  const { id, email, isActive, mobileNumber, homeNumber, isDelinquent } = toRow(tenant);
  const fields = {
    id,
    firstName,
    lastName: lastNames.join(' '),
    email,
    country: 'Canada',
    countryCode: 'CA',
    dateOfBirth: `${1960 + (id % 40)}-05-14`,
    language: isFrench ? 'fr' : 'en',
    gender: 'NotSpecified',
    sex: 'NotSpecified',
    mobileNumber,
    homeNumber,
    // Some came from abroad and kept their numbers.
    workPhoneNumber: id % 3 ? null : '+33 1 44 55 66 77',
    workPhoneNumberExt: id % 3 ? null : '12',
    primaryAddress: unit && `${buildingOf(unit).address}, ${unit.name}`,
    secondaryAddress: null,
    alternativeAddress: null,
    tenantIdNumber: `T-${id}`,
    isActive,
    isDelinquent,
    createIssues: true,
    carDetailsCarMake: 'Mazda',
    carDetailsCarModel: '3',
    carDetailsCarColor: pick(['Red', 'Blue', 'Grey'], id),
    carDetailsLicensePlateNumber: `K${id} TRV`,
    emergencyContacts: [
      {
        firstName: 'Paul',
        lastName: lastNames.join(' '),
        phoneNumber: '+15145557788',
        relationship: isFrench ? 'Frère' : 'Brother',
      },
    ],
    comments: 'Prefers to be called in the evening.',
  };
  return { ...told(fields, tenant), tenantHistories: historyOf(tenant, unit?.name) };
}

export function addTenants(api: Hono) {
  addList(api, 'Tenants', {
    rows: () => tenants.map(toRow),
    columns: {
      name: chip,
      buildings: { ...names, isDefaultFilter: true },
      units: { ...names, isDefaultFilter: true },
      leaseStatus: pickOne,
      isActive: { typeName: 'boolean', filterable: true },
      mobileNumber: text,
      email: text,
    },
    permissions: { canViewTenantPersonalInfoAndHistory: true },
  });
  addRecord(api, 'Tenants', {
    rows: () => tenants,
    details,
    documentType: 'TenantDocument',
    permissions: () => ({ canEditTenant: true, canViewDocuments: true }),
    change(tenant, { tenantIdNumber, workPhoneNumberExt, ...body }) {
      const { firstName, lastName, countryCode, sex, alternativeAddress } = body;
      Object.assign(tenant, body);
      if (!firstName) return;
      Object.assign(tenant, {
        name: `${firstName} ${lastName}`,
        phone: body.mobileNumber,
        // These go by two names.
        country: countryCode === 'US' ? 'USA' : 'Canada',
        gender: sex,
        secondaryAddress: alternativeAddress,
        ...('tenantIdnumber' in body && { tenantIdNumber: body.tenantIdnumber }),
        ...('workPhoneNumberExtension' in body && { workPhoneNumberExt: body.workPhoneNumberExtension }),
      });
    },
  });

  const hasAddress = (email: string) => !!email && tenants.some((tenant) => tenant.email === email);
  api.post('/Tenants/action/CheckEmailExistence', async (c) => {
    const { emailAddress } = await c.req.json();
    return c.json({ isExisting: hasAddress(emailAddress), emailAddress });
  });
  api.post('/Tenants', async (c) => {
    needManager(c);
    const body = await c.req.json();
    if (hasAddress(body.email)) refuse(400, 'A tenant has this e-mail address already.');
    const id = nextId();
    tenants.push({
      ...body,
      id,
      userId: id,
      userType: 'Tenant',
      name: `${body.firstName} ${body.lastName}`,
      phone: body.mobileNumber,
      unitId: 0,
      isActive: false,
    });
    return c.json({ id });
  });
}
