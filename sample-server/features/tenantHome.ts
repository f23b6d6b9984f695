import { pick } from 'es-toolkit';
import type { Context, Hono } from 'hono';
import type { Lease } from '../company';
import {
  balanceOf,
  buildingOf,
  buildings,
  byId,
  employees,
  leases,
  ledger,
  spaces,
  tenants,
  units,
  words,
} from '../company';
import { dayAgo, daysAgo } from '../dates';
import type { Row } from '../lists';
import { addList } from '../lists';
import { addRecord } from '../records';
import type { Claims } from '../session';
import { refuse, whoAsks } from '../session';
import { library } from './documents';
import { drawnDocument, drawnPicture } from './files';
import { homePolicies, notInterested, tenantInsurance } from './insurance';
import { recentTickets } from './tickets';

const leasesOf = ({ UserId }: Claims) =>
  leases.filter(({ tenantIds }) => tenantIds.some((id) => byId(tenants, id)!.userId === UserId));
const spacesOf = ({ unitId, parkingId, storageId }: Lease) =>
  spaces.filter(({ id }) => [unitId, parkingId, storageId].includes(id));

const online = { paymentType: 'Online', paymentMethod: 'CreditCard', navigable: true };

/** What the ledger leaves out, as no money came of it: a payment that failed, and one that was given back. */
const withoutEffect = ({ id, rent }: Lease): Row[] =>
  [
    { id: id * 10 + 1, transactionType: 'Payment', status: 'Failed', timeStamp: daysAgo(4) },
    { id: id * 10 + 2, transactionType: 'Payment', status: 'Applied', timeStamp: daysAgo(8) },
    { id: id * 10 + 3, transactionType: 'Refund', status: 'Applied', timeStamp: daysAgo(7) },
  ].map((entry) => ({ ...entry, ...online, effectiveOn: entry.timeStamp, amount: rent, totalAmount: rent }));

function transactionsOf(lease: Lease): Row[] {
  const entries = ledger.filter(({ leaseId }) => leaseId === lease.id).toReversed();
  const newestPayment = entries.find(({ type, isDeposit }) => type === 'Payment' && !isDeposit);
  const unit = byId(units, lease.unitId)!;
  const booked = entries.map((entry) => ({
    id: entry.id,
    transactionId: `TR-${entry.id}`,
    transactionType: `${entry.isDeposit ? 'Deposit' : ''}${entry.type}`,
    isDeposit: entry.isDeposit,
    status: 'Applied',
    effectiveOn: entry.date,
    timeStamp: entry.date,
    amount: entry.amount,
    totalAmount: entry.amount,
    navigable: true,
    spaceType: 'Apartment',
    spaceName: unit.name,
    buildings: [buildingOf(unit).name],
    spaces: [unit.name],
    companyLegalName: 'Gestion Laurier inc.',
    customChargeCategoryName: entry.category,
    paymentMethod: entry.paymentMethod,
    paymentType: entry.type === 'Payment' ? 'ManuallyEntered' : null,
    ...(entry === newestPayment && online),
  }));
  return lease.status === 'Active' ? [...withoutEffect(lease), ...booked] : booked;
}

/** A lease as its tenant reads it. */
export function tenantLease(lease: Lease) {
  const nextMonth = new Date();
  nextMonth.setMonth(nextMonth.getMonth() + 1, 1);
  return {
    id: lease.id,
    spaces: spacesOf(lease).map(({ type, name }) => ({ spaceType: type, spaceName: name })),
    isTrackBalance: true,
    onlinePaymentsEnabled: lease.status === 'Active',
    balanceToday: balanceOf(lease),
    upcomingBalance: lease.status === 'Active' ? lease.rent : 0,
    nextPaymentDueDate: nextMonth.toLocaleDateString('en-CA'),
    depositBalance: balanceOf(lease, true),
    depositHoldingBalance: lease.status === 'Active' ? lease.rent : 0,
    isRecurringPaymentSetup: false,
    lastTransactions: transactionsOf(lease),
  };
}

/** The spaces of a lease on the home page, which tells whether the apartment is insured. */
function homeSpaces(lease: Lease, { UserId }: Claims) {
  const insurance = tenantInsurance(UserId);
  return spacesOf(lease).map(({ id, type, name }) => {
    const space = { spaceId: id, spaceType: type, spaceName: name, status: lease.status };
    const unit = insurance.find((one) => one.id === id);
    if (!unit) return space;
    const { id: unitId, insurancePolicy, isInvitationCard, ...quote } = unit;
    return { ...space, ...quote, unitId, insurancePolicyExist: !isInvitationCard };
  });
}

export const tenantLeasePermissions = {
  isEnableSecurityDepositOnTenantPortal: true,
  isShowDepositHoldingBalanceToTenants: true,
  isWalletEnabled: true,
};

/** The buildings that a tenant lives in, as the tenant's list shows them. */
export const tenantBuildings = (user: Claims) =>
  buildings
    .filter(({ id }) => leasesOf(user).some(({ unitId }) => byId(units, unitId)!.buildingId === id))
    .map(({ id, name, address, city }) => ({
      id,
      name,
      addressLine1: `${address}, ${city}`,
      imageUrl: drawnPicture(name),
    }));

/** What tenants read of a building, beside its name and address. */
export const buildingForTenants = {
  emergencyContacts: employees.slice(1, 3).map(({ name, jobTitle, phone }, index) => ({
    fullName: name,
    title: jobTitle,
    phoneNumber: phone,
    phoneNumberExtension: index ? null : '12',
  })),
  garbageDaysMondayFrom: 420,
  garbageDaysMondayTo: 540,
  garbageDaysThursdayFrom: 420,
  garbageDaysThursdayTo: 540,
  buildingAmenitySchedules: [
    {
      buildingCustomizedAmenityId: 1,
      amenityNameEn: 'Roof terrace',
      amenityNameFr: 'Terrasse sur le toit',
      amenitySchedule: {
        SATURDAY: { isEnable: true, startTimeInMinutes: 600, endTimeInMinutes: 1320 },
        SUNDAY: { isEnable: true, startTimeInMinutes: 600, endTimeInMinutes: 1200 },
      },
    },
  ],
  buildingRulesText: 'Quiet hours are from 22:00 to 7:00.\nBicycles stay in the basement.',
  buildingRulesFrText: 'Silence de 22 h à 7 h.\nLes vélos restent au sous-sol.',
  rulesEnDocName: 'House rules.pdf',
  rulesEnDocUrl: drawnDocument('House rules.pdf'),
  rulesFrDocName: 'Règlements.pdf',
  rulesFrDocUrl: drawnDocument('Règlements.pdf'),
};

const ticketFields = words(
  'id isPast activity lastUpdated status subStatus categoryId category createdOn createdBy locationType locationBuilding locationUnit locationCommonArea locationFloor',
);

function dashboard(user: Claims) {
  const own = leasesOf(user)
    .filter(({ status }) => status !== 'Expired')
    .map((lease) => ({ ...tenantLease(lease), spaces: homeSpaces(lease, user) }));
  const { isWalletEnabled, ...deposits } = tenantLeasePermissions;
  return {
    permissions: {
      ...deposits,
      canCreateTenantRecipientIssues: true,
      canTenantEditIssueRatings: true,
      isEnableAmenityReservation: true,
      isEnableInsurance: true,
    },
    leasesList: own,
    currentIssuesList: recentTickets(user).map((ticket) => pick(ticket, ticketFields)),
    buildingsList: tenantBuildings(user),
    dudaVodeCards: movingOffers(user),
    isShowTenantPerksCard: true,
    // The first tenant has had her say: whoever tries the app starts without the invitation.
    isInterestedInInsurance: user.UserId !== tenants[0]!.userId && !notInterested.has(user.UserId),
    insuranceList: homePolicies(user.UserId),
    documentsCount: library(user).length,
  };
}

const movingOffers = (user: Claims) =>
  tenantInsurance(user.UserId).map(({ id, spaceAddress }) => ({ id, spaceAddress }));

function receiptOf(c: Context) {
  const lease = leasesOf(whoAsks(c)).find(({ id }) => id === Number(c.req.param('id')));
  const entry = lease && transactionsOf(lease).find(({ id }) => id === Number(c.req.param('entryId')));
  if (!lease || entry?.paymentType !== 'Online') return refuse(404, 'This receipt does not exist.');
  const isRefund = entry.transactionType === 'Refund';
  const [rent, creditCard] =
    c.req.header('Accept-Language') === 'fr' ? ['Loyer', 'Carte de crédit'] : ['Rent', 'Credit card'];
  const status = entry.status === 'Failed' ? 'FAILED' : 'COMPLETED';
  return {
    receipt: {
      description: isRefund ? 'Refund' : rent,
      buildings: buildingOf(byId(units, lease.unitId)!).name,
      spaces: `${byId(units, lease.unitId)!.name}`,
      ...(isRefund ? { paysafeRefundStatus: status } : { paysafePurchaseStatus: status }),
      orderId: `ORDER-${entry.id}`,
      referenceNumber: `${entry.id * 7}`,
      timeStamp: `${entry.timeStamp}`.slice(0, 16).replace('T', ' '),
      cardType: 'VI',
      cardLastDigits: '4242',
      paymentMethod: creditCard,
      amount: entry.amount,
      onlinePaymentFee: 0,
      totalAmount: entry.amount,
      merchantName: 'Gestion Laurier',
    },
    lastRefundLedgerEntryGeneratedId: entry.id === lease.id * 10 + 2 ? `R-${lease.id * 10 + 3}` : null,
  };
}

const perks = [
  {
    id: 1,
    company: 'Café Colline',
    title: ['A coffee on the house', 'Un café offert par la maison'],
    offer: ['Free coffee', 'Café gratuit'],
  },
  {
    id: 2,
    company: 'Vélo Vert',
    title: ['A bicycle for the summer', 'Un vélo pour l’été'],
    offer: ['20 % off', '20 % de rabais'],
  },
];

/** What another company offers to tenants, in their language. */
function perkRow({ id, company, title, offer }: (typeof perks)[number], language?: string) {
  const [index, shortText, linkText] =
    language === 'fr'
      ? [1, 'Pour tous nos locataires.', 'Obtenir l’offre']
      : [0, 'For everybody who lives with us.', 'Get the offer'];
  return {
    id,
    companyName: company,
    offerTitle: title[index],
    offer: offer[index],
    offerImagePreviewUrl: drawnPicture(company),
    offerImageUrl: drawnPicture(company),
    offerShortText: shortText,
    offerLink: `/api/TenantPerks/${id}/OfferLink`,
    offerLinkText: linkText,
  };
}

/** Plays the page of the web application on which tenants pay. */
export const paymentPage = (c: Context) =>
  c.html('<!doctype html><title>Payments</title><h1>Payments</h1><p>Choose a lease to pay.</p>');

export function addTenantHome(api: Hono) {
  api.post('/Home/action/GetTenantDashboard', (c) => c.json(dashboard(whoAsks(c))));
  const payment = '/Leases/:id/LedgerEntries/:entryId/OnlinePayment';
  api.get(`${payment}/RetrieveReceipt`, (c) => c.json({ data: receiptOf(c) }));
  api.post(`${payment}/action/EmailReceipt`, (c) => c.json(receiptOf(c) && {}));

  addList(api, 'DudaVode/Units/TenantView', {
    rows: (user) =>
      movingOffers(user).map((offer) => {
        const { buildingId, name, type } = byId(units, offer.id)!;
        return { ...offer, buildingId, unitName: name, spaceType: type, isCommercialUnit: false };
      }),
  });
  api.get('/DudaVode/CreateOptions/:id', (c) => {
    const unit = byId(units, c.req.param('id')) ?? refuse(404, 'This unit does not exist.');
    const { address, city, province } = buildingOf(unit);
    return c.json({
      data: {
        unitName: `${unit.name}`,
        floorNumber: 1,
        addressLocation: `${address}, ${city}, ${province}`,
        addressLine1: address,
        streetNumber: address.split(' ')[0],
        city,
        province,
        zipCode: 'H2J 2K7',
      },
    });
  });
  api.get('/Elsewhere/Moving', (c) =>
    c.text(`Your move\nFrom ${c.req.query('pickupApt')} to ${c.req.query('dropoffApt')}`),
  );
  addList(api, 'TenantPerks', {
    rows: (_user, _params, language) => perks.map((perk) => perkRow(perk, language)),
  });
  addRecord(api, 'TenantPerks', {
    rows: () => perks,
    details(perk, _user, c) {
      const language = c.req.header('Accept-Language');
      const until = dayAgo(-90);
      return {
        ...perkRow(perk, language),
        offerLongText:
          language === 'fr'
            ? `Montrez cette page chez ${perk.company}. L’offre est valable jusqu’au ${until}.`
            : `Show this page at ${perk.company}. The offer stands until ${until}.`,
      };
    },
  });
  api.get('/TenantPerks/:id/OfferLink', (c) =>
    c.json({ redirectUrl: `/api/Elsewhere/Perks/${c.req.param('id')}` }),
  );
  api.get('/Elsewhere/Perks/:id', (c) =>
    c.html(`<h1>${byId(perks, c.req.param('id'))?.company ?? 'No such offer'}</h1>`),
  );
}
