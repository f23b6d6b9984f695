import { dayAgo } from './dates';

/**
 * The company that the sample server starts with: people, places and who owes what. Every start gives the same.
 * Features add seeds of their own in their own files, and find everybody here.
 */
export const companyName = 'Gestion Laurier';

let lastId = 70_000;
/** For everything that is made while the server runs. */
export const nextId = () => ++lastId;

/** Runs through a list again and again: row 7 of three names is the second one. */
export const pick = <T>(list: readonly T[], index: number): T => list[index % list.length]!;

export const words = (text: string) => text.split(/\s+/);

/** A record in which all these names have the same value: each('canEdit canDelete', true). */
export const each = <T>(names: string, value: T): Record<string, T> =>
  Object.fromEntries(words(names).map((name) => [name, value]));

/** What is told of a record by default, with what the record itself has of it; what else it has stays here. */
export const told = <Fields extends object>(fields: Fields, record: object) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, name in record ? (record as any)[name] : value]),
  ) as Fields;

export const byId = <T extends { id: number }>(list: readonly T[], id: unknown) =>
  list.find((one) => one.id === Number(id));

/** Lower case and without accents, as people search and addresses are written. */
export const plain = (text: unknown) =>
  String(text ?? '')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase();
const emailOf = (name: string) =>
  `${plain(name)
    .match(/[a-z]+/g)!
    .join('.')}@sample.test`;

// Who owns the buildings

/** One person, a company, or all owners of a condominium. */
export type OwnerKind = 'Owner' | 'Company' | 'Association';

export const owners = (
  [
    ['Nadia Osei', 'Owner'],
    ['Robert Chen', 'Owner'],
    ['Immeubles Lambert inc.', 'Company'],
    ['Harbour Holdings Ltd.', 'Company'],
    ['Condos Quai 21', 'Association'],
  ] as [string, OwnerKind][]
).map(([name, kind], index) => ({
  id: 51 + index,
  kind,
  name,
  email: emailOf(name),
  phone: `+1514555${3000 + index}`,
}));

// Places

export const buildings = (
  [
    ['Le Tilleul', '4120 rue Saint-Denis', 'Montréal', 'Québec', 4, 45.5236, -73.5793, 53],
    ['Maple Court', '77 Clarence Street', 'Ottawa', 'Ontario', 3, 45.4291, -75.6929, 51],
    ['Quai 21', '21 rue du Quai', 'Québec', 'Québec', 5, 46.8139, -71.208, 55],
    ['Harbour House', '510 Harbour Road', 'Halifax', 'Nova Scotia', 3, 44.6488, -63.5752, 54],
  ] as const
).map(([name, address, city, province, floors, latitude, longitude, ownerId], index) => ({
  id: index + 1,
  name,
  address,
  city,
  province,
  floors,
  latitude,
  longitude,
  ownerId,
}));

/** What a lease can be for: a unit, a parking or a storage. */
const spacesOf = (type: 'Apartment' | 'Parking' | 'StorageUnit', perBuilding: number, firstId: number) =>
  buildings.flatMap(({ id: buildingId, floors }, building) =>
    Array.from({ length: perBuilding }, (_, place) => {
      const index = building * perBuilding + place;
      const isUnit = type === 'Apartment';
      const floor = isUnit ? 1 + (place % floors) : 0;
      return {
        id: firstId + index,
        type,
        name: isUnit ? String(floor * 100 + place + 1) : `${type[0]}${place + 1}`,
        buildingId,
        floor: String(floor),
        bedrooms: isUnit ? 1 + (index % 3) : 0,
        bathrooms: isUnit ? 1 + (index % 2) : 0,
        /** In square feet. */
        area: isUnit ? 520 + ((index * 37) % 600) : 100,
        rent: isUnit ? 1150 + ((index * 65) % 900) : 75,
      };
    }),
  );

export type Space = ReturnType<typeof spacesOf>[number];
export const units = spacesOf('Apartment', 10, 101);
export const parkings = spacesOf('Parking', 6, 201);
export const storages = spacesOf('StorageUnit', 4, 301);
export const spaces = [...units, ...parkings, ...storages];

/** The last unit of every building is to let, with its storage. */
const isVacant = (unit: Space) => unit.id % 10 === 0;

// People

const firstNames = words('Élise Marcus Amina Julien Sofia Noah Chloé Daniel Maëlle Omar Grace Félix');
const lastNames = words('Tremblay Nguyen Okafor Gagnon Rossi MacLeod Côté Singh Bergeron Haddad');

/** One for each unit, and a second one in some. Those of a vacant unit have moved out. */
export const tenants = Array.from({ length: 48 }, (_, index) => {
  const name = `${pick(firstNames, index)} ${pick(lastNames, index * 3 + Math.floor(index / 10))}`;
  const unit = pick(units, index);
  // Everywhere a tenant goes by the id of their user.
  const id = 2001 + index;
  return {
    id,
    userId: id,
    userType: 'Tenant' as const,
    name,
    email: index ? emailOf(name) : 'tenant@sample.test',
    phone: `+1514555${1000 + index * 7}`,
    unitId: unit.id,
    isActive: !isVacant(unit),
  };
});

export const employees = [
  ['Claire Fontaine', 'Property manager'],
  ['Victor Lemay', 'Superintendent'],
  ['Priya Raman', 'Leasing agent'],
  ['Tom Baker', 'Maintenance'],
  ['Sylvie Roy', 'Accounting'],
  ['Ahmed Farouk', 'Maintenance'],
].map(([name, jobTitle], index) => ({
  id: 11 + index,
  userId: 1001 + index,
  userType: 'Manager' as const,
  name: name!,
  email: index ? emailOf(name!) : 'manager@sample.test',
  phone: `+1514555${2000 + index}`,
  jobTitle: jobTitle!,
}));

/** Whoever can sign in. */
export const userById = (userId: unknown) =>
  [...employees, ...tenants].find((one) => one.userId === Number(userId));

export const vendors = [
  ['Plomberie Gravel', 'Plumbing'],
  ['CoolAir', 'Air conditioning'],
  ['Ascenseurs Nordik', 'Elevators'],
  ['Bright Electric', 'Electricity'],
  ['Peinture Arc-en-ciel', 'Painting'],
  ['Clean & Co.', 'Cleaning'],
].map(([name, trade], index) => ({
  id: 81 + index,
  name: name!,
  trade: trade!,
  email: emailOf(name!),
  phone: `+1514555${4000 + index}`,
}));

/** What working hours are spent on. Managers and members are employees. */
export const projects = [
  { id: 91, name: 'Toiture du Tilleul', managerIds: [11], memberIds: [12, 14], buildingIds: [1] },
  { id: 92, name: 'Maintenance', managerIds: [11], memberIds: [12, 14, 16], buildingIds: [1, 2, 3, 4] },
  { id: 93, name: 'Lobby of Harbour House', managerIds: [12], memberIds: [16], buildingIds: [4] },
];

// Leases and money

const TERM = 365;

/** The lease of a unit, with the tenants who live there: the present one, or one some years before or after. */
function leaseFor(unit: Space, id: number, years = 0) {
  const index = units.indexOf(unit);
  const place = index % 10;
  const building = Math.floor(index / 10);
  const age = 40 + index * 5 - (years - (isVacant(unit) ? 1 : 0)) * TERM;
  return {
    id,
    unitId: unit.id,
    parkingId: place % 2 ? null : parkings[building * 6 + place / 2]!.id,
    storageId: place % 3 ? null : storages[building * 4 + place / 3]!.id,
    tenantIds: tenants.filter(({ unitId }) => unitId === unit.id).map((tenant) => tenant.id),
    status: age < 0 ? 'Upcoming' : age < TERM ? 'Active' : 'Expired',
    start: dayAgo(age),
    end: dayAgo(age - TERM),
    rent: unit.rent,
    comments: 'Pays by the first of the month.',
  };
}

/** The present or last lease of every unit, then some former ones and some renewals. */
export const leases = [
  ...units.map((unit, index) => leaseFor(unit, 3001 + index)),
  ...units.slice(0, 12).map((unit, index) => leaseFor(unit, 3041 + index, -1)),
  ...units.slice(20, 28).map((unit, index) => leaseFor(unit, 3053 + index, 1)),
];
export type Lease = (typeof leases)[number];

export interface LedgerEntry {
  id: number;
  leaseId: number;
  /** A charge adds to what is owed, a payment takes from it. */
  type: 'Charge' | 'Payment';
  /** Deposits are no part of the balance. */
  isDeposit: boolean;
  amount: number;
  /** "YYYY-MM-DD". */
  date: string;
  paymentMethod: string | null;
  /** Of a charge that was made by hand. */
  category?: string;
}

/** All charges and payments, the oldest of each lease first. */
export const ledger: LedgerEntry[] = [];

/** The first days of the months from one day to another. */
function firstDays(start: string, end: string) {
  const [year, month] = start.split('-').map(Number) as [number, number];
  const days = Array.from({ length: 13 }, (_, index) =>
    new Date(year, month + index, 1).toLocaleDateString('en-CA'),
  );
  return days.filter((day) => day < end && day <= dayAgo(0));
}

for (const [index, lease] of leases.entries()) {
  const enter = (type: LedgerEntry['type'], date: string, isDeposit = false) =>
    ledger.push({
      id: 5001 + ledger.length,
      leaseId: lease.id,
      type,
      isDeposit,
      amount: lease.rent,
      date,
      paymentMethod: type === 'Charge' ? null : pick(['PreAuthorizedDebit', 'Interac', 'Check'], index),
    });
  if (lease.status === 'Upcoming') continue;
  enter('Charge', lease.start, true);
  enter('Payment', lease.start, true);
  const months = firstDays(lease.start, lease.end);
  for (const [month, day] of months.entries()) {
    enter('Charge', day);
    // Every fourth tenant is a month behind.
    if (lease.status === 'Expired' || index % 4 !== 3 || month < months.length - 1) enter('Payment', day);
  }
}

/** What the tenants of a lease owe today, or with `isDeposit` what is still missing of their deposit. */
export const balanceOf = ({ id }: Lease, isDeposit = false) =>
  ledger
    .filter((entry) => entry.leaseId === id && entry.isDeposit === isDeposit)
    // In cents, so that the sum is exact.
    .reduce((sum, { type, amount }) => sum + Math.round(amount * (type === 'Charge' ? 100 : -100)), 0) / 100;

// The ways from one to the other

export const buildingOf = ({ buildingId }: Pick<Space, 'buildingId'>) => byId(buildings, buildingId)!;
export const ownerOf = (building: (typeof buildings)[number]) => byId(owners, building.ownerId)!;
export const leaseName = ({ unitId }: Lease) => {
  const unit = byId(units, unitId)!;
  return `${buildingOf(unit).name} ${unit.name}`;
};
/** The lease under which somebody lives in a unit, or has a parking or storage, today. */
export const leaseOf = ({ id }: Space) =>
  leases.find(
    ({ status, ...lease }) =>
      status === 'Active' && [lease.unitId, lease.parkingId, lease.storageId].includes(id),
  );
