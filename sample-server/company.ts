/** The company that the sample server starts with. Every call gives the same people, places and leases. */

const DAY = 86_400_000;

/** The ISO time so many days (and hours) before now; negative numbers lie in the future. */
export const daysAgo = (days: number, hours = 0) =>
  new Date(Date.now() - days * DAY - hours * 3_600_000).toISOString();

/** "YYYY-MM-DD", so many days before today. */
export const dayAgo = (days: number) => daysAgo(days).slice(0, 10);

/** Runs through a list again and again: row 7 of three names is the second one. */
export const pick = <T>(list: readonly T[], index: number): T => list[index % list.length]!;

export interface Building {
  id: number;
  name: string;
  address: string;
  city: string;
  floors: number;
  latitude: number;
  longitude: number;
  ownerName: string;
}

export interface Unit {
  id: number;
  name: string;
  buildingId: number;
  floor: string;
  bedrooms: number;
  bathrooms: number;
  area: number;
  rent: number;
}

export interface Tenant {
  id: number;
  userId: number;
  name: string;
  email: string;
  phone: string;
  unitId: number;
  isActive: boolean;
}

export interface Employee {
  id: number;
  userId: number;
  name: string;
  email: string;
  phone: string;
  jobTitle: string;
}

export interface Lease {
  id: number;
  unitId: number;
  tenantIds: number[];
  status: 'Active' | 'Expired' | 'Future';
  start: string;
  end: string;
  rent: number;
  balance: number;
}

export const buildings: Building[] = [
  ['Le Tilleul', '4120 rue Saint-Denis', 4, 45.5236, -73.5793, 'Gestion Lambert'],
  ['Maple Court', '77 Clarence Street', 3, 45.4291, -75.6929, 'Nadia Osei'],
  ['Quai 21', '21 rue du Quai', 5, 46.8139, -71.208, 'Condos Quai 21'],
  ['Harbour House', '510 Harbour Road', 3, 44.6488, -63.5752, 'Gestion Lambert'],
].map(([name, address, floors, latitude, longitude, ownerName], index) => ({
  id: index + 1,
  name: name as string,
  address: address as string,
  city: ['Montréal', 'Ottawa', 'Québec', 'Halifax'][index]!,
  floors: floors as number,
  latitude: latitude as number,
  longitude: longitude as number,
  ownerName: ownerName as string,
}));

export const units: Unit[] = Array.from({ length: 40 }, (_, index) => {
  const building = pick(buildings, Math.floor(index / 10));
  const floor = 1 + (index % building.floors);
  return {
    id: 101 + index,
    name: `${floor}${String(1 + (index % 10)).padStart(2, '0')}`,
    buildingId: building.id,
    floor: String(floor),
    bedrooms: 1 + (index % 3),
    bathrooms: 1 + (index % 2),
    area: 520 + ((index * 37) % 600),
    rent: 1150 + ((index * 65) % 900),
  };
});

const FIRST = [
  'Élise',
  'Marcus',
  'Amina',
  'Julien',
  'Sofia',
  'Noah',
  'Chloé',
  'Daniel',
  'Maëlle',
  'Omar',
  'Grace',
  'Félix',
];
const LAST = [
  'Tremblay',
  'Nguyen',
  'Okafor',
  'Gagnon',
  'Rossi',
  'MacLeod',
  'Côté',
  'Singh',
  'Bergeron',
  'Haddad',
];
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase();

export const tenants: Tenant[] = Array.from({ length: 48 }, (_, index) => {
  const [first, last] = [pick(FIRST, index), pick(LAST, index * 3 + Math.floor(index / 10))];
  return {
    id: 501 + index,
    userId: 2001 + index,
    name: `${first} ${last}`,
    email: index === 0 ? 'tenant@sample.test' : `${plain(first)}.${plain(last)}${index}@sample.test`,
    phone: `+1514555${String(1000 + index * 7)}`,
    unitId: pick(units, index).id,
    isActive: index % 9 !== 8,
  };
});

export const employees: Employee[] = [
  ['Claire Fontaine', 'Property manager'],
  ['Victor Lemay', 'Superintendent'],
  ['Priya Raman', 'Leasing agent'],
  ['Tom Baker', 'Maintenance'],
  ['Sylvie Roy', 'Accounting'],
  ['Ahmed Farouk', 'Maintenance'],
].map(([name, jobTitle], index) => ({
  id: 11 + index,
  userId: 1001 + index,
  name: name!,
  email: index === 0 ? 'manager@sample.test' : `${plain(name!.split(' ')[0]!)}@sample.test`,
  phone: `+1514555${2000 + index}`,
  jobTitle: jobTitle!,
}));

export const leases: Lease[] = Array.from({ length: 60 }, (_, index) => {
  const status = index < 40 ? 'Active' : index < 52 ? 'Expired' : 'Future';
  const shift = { Active: 40 + index * 5, Expired: 800 + index * 3, Future: -30 - index }[status];
  const unit = pick(units, index);
  return {
    id: 3001 + index,
    unitId: unit.id,
    tenantIds: [pick(tenants, index).id, ...(index % 5 === 1 ? [pick(tenants, index + 17).id] : [])],
    status,
    start: dayAgo(shift),
    end: dayAgo(shift - 365),
    rent: unit.rent,
    balance: index % 4 === 3 ? unit.rent : 0,
  };
});

export const buildingOf = (unit: Unit) => buildings.find(({ id }) => id === unit.buildingId)!;
export const unitById = (id: number) => units.find((unit) => unit.id === id);
export const tenantById = (id: number) => tenants.find((tenant) => tenant.id === id);
