/*
 * Shapes a lease for its page and serves the forms around leases: the choices, a new lease, its
 * completion, recurring payments and the rent roll. A posted lease joins the shared leases as
 * 'Pending', and MarkAsFinal then makes it 'Upcoming' or 'Active'. Only the active ones count when
 * tenants are grouped and when the rent roll is written.
 */
import type { Hono } from 'hono';
import type { Lease, Space } from '../company';
import {
  balanceOf,
  buildingOf,
  buildings,
  byId,
  leaseName,
  leaseOf,
  leases,
  ledger,
  nextId,
  parkings,
  spaces,
  storages,
  tenants,
  units,
} from '../company';
import { dayAgo, daysAgo } from '../dates';
import { needManager, refuse } from '../session';
import { textFile } from './files';

/**
 * Copies just the two fields, so the rest of a building or space does not go out with the choices.
 */
const nameAndId = ({ id, name }: { id: number; name: string }) => ({ id, name });

/** What another accounting system says of the one lease that comes from there. */
export const hopemOf = ({ id }: Lease) =>
  id === 3002 ? { isHopem: true, hopemBalance: -50, lastHopemSyncTime: daysAgo(1) } : null;

/** What a lease's page shows. */
export function leaseDetails(lease: Lease) {
  const { id, status, start, end } = lease;
  // balanceOf is above zero when money is owed, so it is turned around for the page: a debt of 300
  // shows as -300, with 12 late days. Spreading the null of hopemOf adds no fields. Transactions
  // leave deposits out, fill either credit or debit and leave the other at 0, and are reversed
  // from the order of the ledger.
  return {
    id,
    name: leaseName(lease),
    status,
    subStatus: 'None',
    start,
    end,
    paymentPeriod: 'Monthly',
    isTrackBalance: true,
    // Here money paid ahead counts above zero.
    balanceToday: -balanceOf(lease),
    balance: -balanceOf(lease),
    depositBalance: balanceOf(lease, true),
    lateDays: balanceOf(lease) > 0 ? 12 : 0,
    insuredApartmentsCount: id % 2,
    allApartmentsCount: 1,
    comments: lease.comments,
    ...hopemOf(lease),
    spaces: spaces
      .filter((space) => [lease.unitId, lease.parkingId, lease.storageId].includes(space.id))
      .map((space) => ({
        spaceId: space.id,
        spaceName: space.name,
        spaceType: space.type,
        buildingName: buildingOf(space).name,
        start,
        end,
        leaseClausesStatus: status,
        leaseClausesSubStatus: 'None',
        apartmentType: space.type === 'Apartment' ? 'Residential' : null,
        numberOfBedrooms: space.bedrooms,
        numberOfBathrooms: space.bathrooms,
        area: space.area,
      })),
    tenants: lease.tenantIds.flatMap((tenantId, index) => {
      // An id without a tenant yields an empty array, which flatMap drops. The first id of the
      // lease is the lessee. The age is made up from the id and stays between 30 and 69: tenant 85
      // would be 30 + 85 % 40 = 35.
      const tenant = byId(tenants, tenantId);
      if (!tenant) return [];
      const { name, email, phone } = tenant;
      return {
        id: tenantId,
        name,
        email,
        phone,
        age: 30 + (tenantId % 40),
        addedOn: start,
        isLessee: !index,
      };
    }),
    transactions: ledger
      .filter(({ leaseId, isDeposit }) => leaseId === id && !isDeposit)
      .map(({ id: entryId, amount, type, date, paymentMethod }) => ({
        transactionId: `TR-${entryId}`,
        transactionType: type,
        status: 'Applied',
        spaceName: byId(units, lease.unitId)?.name,
        effectiveOn: date,
        credit: type === 'Payment' ? amount : 0,
        debit: type === 'Payment' ? 0 : amount,
        paymentMethod,
      }))
      .reverse(),
  };
}

/**
 * A fixed set that depends neither on the lease nor on who asks.
 */
export const leasePermissions = {
  canEditLease: true,
  canAddManualPayments: true,
  canAddSecurityDepositCharges: true,
  canAddSecurityDepositPayments: true,
  canCreateDocuments: true,
  canShareDocumentsWithTenants: true,
  canViewDocuments: true,
  canViewSpacesDetails: true,
  canViewTenantsDetails: true,
  canViewTenantsPersonalInfo: true,
};

/** What the forms around leases ask and send. */
export function addLeaseForms(api: Hono) {
  for (const path of ['/Leases/CreateOptions/Buildings', '/RentRoll/CreateOptions/Buildings'])
    api.get(path, (c) => c.json({ list: buildings.map(nameAndId) }));

  const toOption = (space: Space) => ({
    ...nameAndId(space),
    numberOfBedrooms: space.bedrooms,
    numberOfBathrooms: space.bathrooms,
    area: space.area,
    price: space.rent,
    spaceCode: null,
  });
  // The keys are the last part of each path, so renaming one changes a route.
  for (const [kind, all] of Object.entries({ Units: units, Parkings: parkings, Storage: storages }))
    api.get(`/Leases/CreateOptions/Buildings/:id/${kind}`, (c) => {
      const here = all.filter(({ buildingId }) => buildingId === Number(c.req.param('id')));
      // The negation binds before the comparison: a space without a lease gives true, which
      // matches isVacant for the first group. Each space thus lands in exactly one of the two
      // groups, and a group may be empty.
      const group = (vacantStatus: string, isVacant: boolean) => ({
        vacantStatus,
        units: here.filter((space) => !leaseOf(space) === isVacant).map(toOption),
      });
      return c.json({ list: [group('Vacant', true), group('Occupied', false)] });
    });

  api.get('/Leases/CreateOptions/Tenants', (c) => {
    // A tenant whose only lease is 'Pending' or 'Upcoming' counts as not in a lease.
    const hasLease = (id: number) =>
      leases.some(({ status, tenantIds }) => status === 'Active' && tenantIds.includes(id));
    const group = (status: string, isInLease: boolean) => ({
      status,
      tenants: tenants
        .filter(({ id }) => hasLease(id) === isInLease)
        .map(({ id, name, email, unitId }) => {
          // The first word is the first name; the remaining words are joined again as the last
          // name.
          const [firstName, ...lastNames] = name.split(' ');
          const unit = byId(units, unitId);
          return { id, firstName, lastName: lastNames.join(' '), email, unitList: unit ? [unit.name] : [] };
        }),
    });
    return c.json({ list: [group('InLease', true), group('NotInLease', false)] });
  });

  api.post('/Leases', async (c) => {
    needManager(c);
    const { tenants: people, leaseClauses, startDate, comments } = await c.req.json();
    // The clauses name apartments, parkings and storages alike under unitId, so the kind is found
    // by searching each list for an id that a clause mentions. The first match in the list's own
    // order wins, and null means that none was asked for. This needs ids that are not shared
    // between the kinds.
    const idOf = (all: Space[]) =>
      all.find(({ id }) => leaseClauses.some((clause: { unitId: number }) => clause.unitId === id))?.id ??
      null;
    // Only the apartment is required; a parking or a storage may be null.
    const unitId = idOf(units) ?? refuse(400, 'A lease needs a unit.');
    // The en-CA form is year-month-day, like 2025-07-01, in the server's time zone. The slices for
    // the end date and the comparison in MarkAsFinal work on that text. Without a date the lease
    // starts today.
    const start = startDate ? new Date(startDate).toLocaleDateString('en-CA') : dayAgo(0);
    // The rent comes from the unit and not from the form. The end is the start with its year
    // raised by one: 2025-07-01 gives 2026-07-01.
    const lease = {
      id: nextId(),
      unitId,
      parkingId: idOf(parkings),
      storageId: idOf(storages),
      tenantIds: people.map(({ id }: { id: number }) => id),
      status: 'Pending',
      start,
      end: `${Number(start.slice(0, 4)) + 1}${start.slice(4)}`,
      rent: byId(units, unitId)!.rent,
      comments,
    };
    leases.push(lease);
    return c.json({ leaseAgreementId: lease.id });
  });
  api.put('/Leases/:id/MarkAsFinal', (c) => {
    needManager(c);
    const lease = byId(leases, c.req.param('id')) ?? refuse(404, 'This lease does not exist.');
    // Comparing the texts is enough because year, month and day stand in that order at fixed
    // widths. A lease that starts today is already 'Active'.
    lease.status = lease.start > dayAgo(0) ? 'Upcoming' : 'Active';
    return c.json({});
  });

  // The two pieces join without a slash between the action's name and 'ByLeaseAgreementId', so
  // they form one path segment.
  const payments = '/Payments/RentRecurringPayments/action';
  const ofLease = 'ByLeaseAgreementId/LeaseAgreementId/:id';
  api.post(`${payments}/GetRentRecurringPaymentConfigs${ofLease}`, (c) => {
    const lease = byId(leases, c.req.param('id')) ?? refuse(404, 'This lease does not exist.');
    // Settled by the id alone, so that the sample has both cases: 3003 divides by 3 and is
    // enabled, 3002 is not and gets an empty list.
    const isEnabled = lease.id % 3 === 0;
    // The rent is split evenly without rounding: 1500 for two tenants is 750 each. A negative
    // count of days gives a date ahead, here in twelve days.
    const payers = lease.tenantIds.map((id) => ({
      tenantName: byId(tenants, id)?.name,
      amount: lease.rent / lease.tenantIds.length,
      status: 'Active',
      monthlyBillingDay: 1,
      nextScheduledPaymentDate: dayAgo(-12),
    }));
    return c.json({
      data: { isRecurringPaymentsEnabled: isEnabled, isRecurringPaymentEnabledForAccount: true },
      list: isEnabled ? payers : [],
      permissions: { canSendRecurringPaymentInvitation: true },
    });
  });
  // Answers with success but sends and stores nothing.
  api.post(`${payments}/ManualSendRecurringPaymentInvitation${ofLease}`, (c) => c.json({}));

  api.post('/RentRoll', async (c) => {
    needManager(c);
    const { rentRollBuildingIds: ids, year, month } = await c.req.json();
    // The unit is joined first because the lease itself does not know its building, which the
    // filter needs. The ids must arrive as numbers, since includes does not convert text.
    const rows = leases
      .map((lease) => ({ ...lease, unit: byId(units, lease.unitId)! }))
      .filter(({ status, unit }) => status === 'Active' && ids.includes(unit.buildingId))
      .map(({ unit, rent }) => `${buildingOf(unit).name},${unit.name},${rent}`);
    // Year and month only name the text; the rows are the leases that are active at the moment of
    // asking, whatever month is given.
    const name = `Rent roll ${year}-${month}`;
    // A text whatever was asked for: this company has no printer.
    return c.json(textFile(name, ['Building,Unit,Rent', ...rows].join('\n')));
  });
}
