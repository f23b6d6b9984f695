/*
 * Serves the insurance part of the sample server from memory: lists and figures for managers,
 * cards and policy pages for tenants, quote pages that stand in for an insurer, and the forms that
 * create, edit and cancel policies. Handlers share the policies array, which addPolicy fills, and
 * turn its entries into answers through summaryOf and the functions built on it. A policy's status
 * is worked out from its dates when asked for, so a change of date shows in the lists and counts
 * alike. addInsurance is the way in: it fills in the sample policies and registers the routes.
 * Uploaded proofs live in recordFiles and point back to a policy by document type and id.
 */
import type { Context, Hono } from 'hono';
import { InsuranceCarriersOptions } from '#/pages/Panel/Insurance/InsuranceCarriersOptions';
import type { Space } from '../company';
import { buildingOf, byId, employees, leaseOf, leases, nextId, pick, tenants, units } from '../company';
import type { DateParts } from '../dates';
import { dayAgo, daysAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import { addList, chip, choice, day, pickOne, text } from '../lists';
import { addFile, addRecord, recordFiles, saveUploads } from '../records';
import type { Claims } from '../session';
import { isTenant, needManager, refuse, whoAsks } from '../session';
import { drawnDocument, receiveFile } from './files';

type Tenant = (typeof tenants)[number];

/**
 * Ties files to policies: seeds, uploads, the document count and the record itself must use this
 * same type, or a policy loses sight of its files.
 */
const documentType = 'InsurancePolicyDocument';
/**
 * The header is passed on whole, and insurerTexts compares it with exactly 'fr', so a longer value
 * such as 'fr-CA' gets the English texts.
 */
const languageOf = (c: Context) => c.req.header('Accept-Language');
/** What a policy must cover at least, in dollars, where the building asks for more than usual. */
const minimumOf = (unit?: Space) => (unit?.buildingId === 2 ? 1_000_000 : null);

/**
 * Holds no status: statusOf derives it from the three dates. Days are kept as "YYYY-MM-DD" text
 * because the code compares them as strings.
 */
interface Policy {
  id: number;
  unitId: number;
  tenantId: number;
  policyHolderName: string;
  policyNumber: string;
  carrierCode: string;
  /**
   * Read only when carrierCode is 'Other'; carrierName then shows this text in place of a name
   * from the carrier list.
   */
  otherCarrierCode: string;
  /** "YYYY-MM-DD". */
  startDate: string;
  /**
   * Null means open-ended: such a policy does not expire and is not counted as ending soon.
   */
  endDate: string | null;
  /**
   * Once set, this outweighs the start and end dates in statusOf.
   */
  cancelledDate: string | null;
  subStatus: string;
  /** Bought online: the insurer tells its state. */
  isVerified: boolean;
  /**
   * Says where a manager stands with an uploaded proof. Seeds bought online carry 'None', and
   * 'PendingReview' is what the manager's figures count.
   */
  manualVerificationStatus: string;
  declineReason: string | null;
  coverageLiability: number;
  notes: string | null;
  createdTime: string;
}

/**
 * Newest first, since addPolicy puts each new one in front. tenantPolicies relies on this order to
 * find the latest policy with a plain find.
 */
export const policies: Policy[] = [];

/**
 * Fills the gaps with defaults and stores the result. The values are spread last, so they win over
 * the defaults, and a key passed as undefined wipes its default too. The tenant must exist, even
 * if a holder name is given, because the default name is looked up first.
 */
function addPolicy(values: Pick<Policy, 'unitId' | 'tenantId' | 'policyNumber'> & Partial<Policy>) {
  const policy: Policy = {
    id: nextId(),
    policyHolderName: byId(tenants, values.tenantId)!.name,
    carrierCode: 'DEJ',
    otherCarrierCode: '',
    startDate: dayAgo(0),
    endDate: null,
    cancelledDate: null,
    subStatus: 'None',
    isVerified: false,
    manualVerificationStatus: 'PendingReview',
    declineReason: null,
    coverageLiability: 1_000_000,
    notes: null,
    createdTime: new Date().toISOString(),
    ...values,
  };
  // Put in front, not at the end, to keep the newest policy first.
  policies.unshift(policy);
  return policy;
}

/**
 * The order of the tests decides: a cancelled policy stays 'Cancelled' whatever its dates, and one
 * that starts tomorrow is 'Upcoming' before its end is looked at. The last day still counts, so a
 * policy that ends today is 'Active' and turns 'Expired' tomorrow.
 */
function statusOf({ cancelledDate, startDate, endDate }: Policy) {
  if (cancelledDate) return 'Cancelled';
  if (startDate > dayAgo(0)) return 'Upcoming';
  return endDate && endDate < dayAgo(0) ? 'Expired' : 'Active';
}
const isActive = (policy: Policy) => statusOf(policy) === 'Active';
/**
 * Both ends count. Comparing text works because year, month and day come in that order with
 * leading zeros; a missing date is never within.
 */
const isWithin = (date: string | null, from: string, to: string) => !!date && date >= from && date <= to;
/**
 * dayAgo takes a negative number for days ahead, so the window runs from today to 80 days from
 * now.
 */
const isEndingSoon = ({ endDate }: Policy) => isWithin(endDate, dayAgo(0), dayAgo(-80));

/**
 * Gives units that have a lease one policy each, for the first tenant on the lease. Of every five
 * indexes, 0 and 1 are bought online, 2 and 3 are proofs on paper, and 4 stays without. Runs once
 * from addInsurance; a second run would add the whole set again.
 */
function addSeeds() {
  for (const [index, unit] of units.entries()) {
    const tenantId = leaseOf(unit)?.tenantIds[0];
    // Every fifth has no insurance yet.
    if (!tenantId || index % 5 === 4) continue;
    const isOnline = index % 5 < 2;
    // Start dates move back nine days per unit, which spreads the states. Index 0 began 120 days
    // ago and ends in 245 days; index 20 began 300 days ago and ends in 65, so it is ending soon;
    // index 28 began 372 days ago and ended 7 days ago, so it is expired.
    const age = 120 + index * 9;
    const policy = addPolicy({
      unitId: unit.id,
      tenantId,
      policyNumber: `${isOnline ? 'Y' : 'D'}-${204_100 + index * 17}`,
      carrierCode: isOnline ? 'YOUSET' : pick(['DEJ', 'TDI', 'SSQ'], index),
      isVerified: isOnline,
      manualVerificationStatus: isOnline ? 'None' : pick(['Verified', 'PendingReview', 'Verified'], index),
      startDate: dayAgo(age),
      endDate: dayAgo(age - 365),
      createdTime: daysAgo(age),
      notes: index === 2 ? 'The broker sends the renewal by post.' : null,
    });
    // Index 7 is cancelled as of 7 days ago, which falls in the 60 days that figures calls recent.
    // Index 19 would match as well but was skipped above, as 19 % 5 is 4.
    if (index % 12 === 7) Object.assign(policy, { cancelledDate: dayAgo(index), subStatus: 'NonPayment' });
    // Only paper proofs get a file; companyDetails draws an application document for verified
    // policies instead.
    if (isOnline) continue;
    const fileName = `Proof of insurance ${policy.policyHolderName}.pdf`;
    addFile({
      documentType,
      entityId: policy.id,
      fileName,
      url: drawnDocument(fileName),
      uploaderId: employees[0]!.userId,
      contentType: 'application/pdf',
      visibleToTenants: true,
      addedDate: daysAgo(age),
    });
  }
}

// What the company sees

const carrierName = ({ carrierCode, otherCarrierCode }: Policy) =>
  otherCarrierCode && carrierCode === 'Other'
    ? otherCarrierCode
    : InsuranceCarriersOptions.find(({ value }) => value === carrierCode)?.name;

/** What a policy is about, and how it stands. */
function summaryOf(policy: Policy) {
  // manualVerificationStatus and isVerified travel together, as the first matters for uploaded
  // proofs and the second marks a policy bought online.
  const { id, policyHolderName, policyNumber, subStatus, isVerified, manualVerificationStatus } = policy;
  return {
    id,
    policyHolderName,
    policyNumber,
    policyType: 'Renter',
    status: statusOf(policy),
    subStatus,
    isVerified,
    manualVerificationStatus,
    startDate: policy.startDate,
    endDate: policy.endDate,
    isEndingSoon: isEndingSoon(policy),
  };
}

/**
 * The unit must exist: the lookup is not checked, and a policy with an unknown unitId would throw
 * here.
 */
const placeOf = ({ unitId }: Policy) => {
  const unit = byId(units, unitId)!;
  return { unitName: unit.name, buildingName: buildingOf(unit).name };
};

/**
 * One row of the manager's lists, flat so that unit, building and tenant can be filtered like the
 * policy's own fields.
 */
const toRow = (policy: Policy) => ({
  ...summaryOf(policy),
  ...placeOf(policy),
  // The filters ask for these two.
  tenantName: byId(tenants, policy.tenantId)?.name,
  cancelledDate: policy.cancelledDate,
});

/**
 * Building ids start at 1 and the list at 0, hence the minus one. Building 2 reads index 1, 'K1N
 * 5P6'. The list here and the one for provinces must keep the order of the building ids.
 */
const zipCodeOf = ({ buildingId }: Space) =>
  pick(['H2J 2K7', 'K1N 5P6', 'G1K 3Y2', 'B3H 1A1'], buildingId - 1);

const provinceCodeOf = ({ buildingId }: Space) => pick(['QC', 'ON', 'QC', 'NS'], buildingId - 1);

/**
 * Splits an address in two, since the tenant's lists show street and unit apart from city and
 * province.
 */
const addressOf = (unit: Space) => {
  const { address, city, province } = buildingOf(unit);
  return { unitAddress: `${address}, ${unit.name}`, place: `${city}, ${province}` };
};

/** The parts of a policy's page that tenant and company read alike. */
const details = (policy: Policy) => ({
  ...summaryOf(policy),
  // The server's dates end with a time, which means nothing here.
  startDate: `${policy.startDate}T00:00:00Z`,
  endDate: policy.endDate && `${policy.endDate}T00:00:00Z`,
  insuranceCarrierLogo: policy.carrierCode,
  insuranceCarrierName: carrierName(policy),
  isCreatedManually: !policy.isVerified,
});

/**
 * What a manager's page adds to the shared details: the raw codes and ids that its form needs to
 * fill itself in, and the notes, which tenantDetails leaves out.
 */
const companyDetails = (policy: Policy) => ({
  ...details(policy),
  ...placeOf(policy),
  unitId: policy.unitId,
  tenantId: policy.tenantId,
  tenantName: byId(tenants, policy.tenantId)?.name,
  coverageLiability: policy.coverageLiability,
  insuranceCarrierCode: policy.carrierCode,
  otherCarrierCode: policy.otherCarrierCode,
  declineReason: policy.declineReason,
  notes: policy.notes,
  document: policy.isVerified ? { url: drawnDocument(`Application ${policy.policyNumber}.pdf`) } : null,
});

/**
 * Turns the date parts of a form into the stored "YYYY-MM-DD" by cutting the time off. Without a
 * date the result is null, which for an end date means open-ended.
 */
const dayFrom = (parts?: DateParts | null) => fromParts(parts)?.slice(0, 10) ?? null;

/** What the three forms send. */
const proofFrom = ({ startDateDto, endDateDto, ...body }: Row) => ({
  policyNumber: body.policyNumber,
  carrierCode: body.carrierCode,
  otherCarrierCode: body.otherCarrierCode,
  coverageLiability: body.coverageLiability,
  startDate: dayFrom(startDateDto)!,
  endDate: dayFrom(endDateDto),
});

/**
 * Links freshly uploaded files to a policy, so the policy must be stored and have its id first.
 * Ids already in recordFiles are dropped, as those files are linked already; with no documents the
 * list is empty.
 */
const attach = (policy: Policy, uploaderId: number, tempDocuments: { id: number }[] = []) =>
  saveUploads(uploaderId, {
    // The edited form names the documents that are there already, too.
    tempDocumentIds: tempDocuments.map(({ id }) => id).filter((id) => !byId(recordFiles, id)),
    documentType,
    entityId: policy.id,
    visibleToTenants: true,
  });

/**
 * Takes two kinds of edits. Notes are written whenever they are sent, and null clears them. The
 * rest is replaced as a whole, and only if a start date came along, so a body with notes alone
 * leaves the proof as it was.
 */
function change(policy: Policy, { notes, ...body }: Row, { UserId }: Claims) {
  if (notes !== undefined) policy.notes = notes;
  if (!body.startDateDto) return;
  const { manualVerificationStatus, declineReason } = body;
  // Both review fields are overwritten along with the proof, so a decline reason that is not sent
  // again disappears.
  Object.assign(policy, proofFrom(body), { manualVerificationStatus, declineReason });
  attach(policy, UserId, body.tempDocuments);
}

/**
 * Counts whatever list it is given, which lets the main list and a single lease share it.
 * "Recently" means the last 60 days, today included: a policy cancelled 60 days ago counts, one
 * cancelled 61 days ago does not.
 */
const figures = (all: Policy[]) => {
  const count = (isCounted: (policy: Policy) => boolean) => all.filter(isCounted).length;
  const [today, before] = [dayAgo(0), dayAgo(60)];
  return {
    activeRentalPoliciesCount: count(isActive),
    activeOwnerPoliciesCount: 0,
    pendingReviewManualPoliciesCount: count(
      ({ manualVerificationStatus }) => manualVerificationStatus === 'PendingReview',
    ),
    recentlyCancelledPoliciesCount: count(({ cancelledDate }) => isWithin(cancelledDate, before, today)),
    recentlyExpiredPoliciesCount: count(
      (policy) => statusOf(policy) === 'Expired' && isWithin(policy.endDate, before, today),
    ),
    endingSoonPoliciesCount: count(isEndingSoon),
  };
};

const policiesOf = (unit: Space) => policies.filter(({ unitId }) => unitId === unit.id);

/**
 * An active policy makes a unit 'Insured' whoever lives there. Without one, the tenants decide:
 * 'Uninsured' if somebody has the unit, 'Vacant' if nobody does.
 */
function unitRow(unit: Space) {
  const active = policiesOf(unit).filter(isActive);
  return {
    id: unit.id,
    unitName: unit.name,
    buildingName: buildingOf(unit).name,
    activeRentalPoliciesCount: active.length,
    rentalInsuranceStatus: active.length ? 'Insured' : tenantsIn(unit).length ? 'Uninsured' : 'Vacant',
    hasVerifiedActiveRental: active.some(({ isVerified }) => isVerified),
  };
}

const isBool = { typeName: 'boolean', filterable: true } as const;
/**
 * Shared by the lists of all policies, of one unit and of one lease, so a change here shows in all
 * three.
 */
const columns = {
  buildingName: chip,
  unitName: chip,
  policyHolderName: chip,
  tenantName: choice,
  policyNumber: text,
  status: { ...pickOne, isDefaultFilter: true },
  subStatus: pickOne,
  policyType: pickOne,
  isVerified: isBool,
  isEndingSoon: isBool,
  manualVerificationStatus: pickOne,
  startDate: day,
  endDate: day,
  cancelledDate: day,
};

/**
 * Managers' lists. The row functions hand a tenant an empty list instead of an error.
 */
function addManagerLists(api: Hono) {
  addList(api, 'Insurance', {
    // Cancelled ones come to those who ask for them.
    rows: (user, { isShowCancelledItem }) =>
      isTenant(user)
        ? []
        : policies.map(toRow).filter(({ status }) => isShowCancelledItem || status !== 'Cancelled'),
    columns,
    permissions: { canCreateInsurancePolicy: true, canViewInsurancePolicyDetail: true },
    data: () => figures(policies),
  });
  addList(api, 'Units/:id/Insurance', {
    rows: (user, { id }) => (isTenant(user) ? [] : policiesOf(byId(units, id)!).map(summaryOf)),
    columns,
    data(_rows, { id }) {
      const unit = byId(units, id)!;
      const active = policiesOf(unit).filter(isActive);
      // A verified policy is preferred for the insurer's name; a unit insured only by uploaded
      // proofs reports isVerified false and no name.
      const verified = active.find(({ isVerified }) => isVerified);
      const { unitName, buildingName, rentalInsuranceStatus } = unitRow(unit);
      return {
        unitName,
        buildingName,
        rentalInsuranceStatus,
        activePoliciesNumber: active.length,
        isVerified: !!verified,
        insuranceCompany: verified && carrierName(verified),
      };
    },
  });
  // Policies carry no lease id, so unit and tenant stand in for it: a policy belongs to the lease
  // if it covers the leased unit and its tenant is on the lease. A policy of an earlier tenant of
  // the same unit is left out.
  const ofLease = (id: unknown) =>
    policies.filter(({ unitId, tenantId }) => {
      const lease = byId(leases, id);
      // With an unknown lease the first half is false, so the list comes out empty and tenantIds
      // is not read.
      return lease?.unitId === unitId && lease.tenantIds.includes(tenantId);
    });
  addList(api, 'Leases/:id/Insurance', {
    rows: (user, { id }) => (isTenant(user) ? [] : ofLease(id).map(toRow)),
    columns,
    data: (_rows, { id }) => figures(ofLease(id)),
  });
  addList(api, 'Insurance/Units', {
    rows: (user) => (isTenant(user) ? [] : units.map(unitRow)),
    columns: { buildingName: chip, unitName: chip, rentalInsuranceStatus: pickOne },
    // Counted over all units with the same unitRow that builds the rows, so the three figures add
    // up to the number of units.
    data() {
      const count = (status: string) =>
        units.filter((unit) => unitRow(unit).rentalInsuranceStatus === status).length;
      return {
        insuredApartmentsCount: count('Insured'),
        uninsuredApartmentsCount: count('Uninsured'),
        vacantApartmentCount: count('Vacant'),
      };
    },
  });
}

// What a tenant sees

/** The first tenant also keeps two apartments for her parents and her sister. */
const moreUnits: Record<number, number[]> = { [tenants[0]!.id]: [110, 120] };
/**
 * The tenant's own unit comes first, then the extra ones, and the tenant's cards keep that order.
 */
const unitsOf = (tenant: Tenant) =>
  [tenant.unitId, ...(moreUnits[tenant.id] ?? [])].map((id) => byId(units, id)!);
/**
 * The reverse of unitsOf. Inactive tenants are left out unless they keep extra units. The includes
 * test compares objects, not ids, so the unit passed in must be the very one held in units.
 */
const tenantsIn = (unit: Space) =>
  tenants.filter((tenant) => (tenant.isActive || tenant.id in moreUnits) && unitsOf(tenant).includes(unit));

/**
 * Goes from the signed-in user to the tenant by userId, which is not the tenant's id. Someone who
 * is no tenant is refused with 403, so callers can use the result without a check.
 */
const tenantOf = ({ UserId }: Claims) =>
  tenants.find(({ userId }) => userId === UserId) ?? refuse(403, 'Access denied');

/**
 * Leads to the two pages that addTenantPaths registers under /Elsewhere; the kinds here must match
 * the names there.
 */
const quoteUrl = (unit: Space, isContinued = false) =>
  `/api/Elsewhere/Insurance/${isContinued ? 'ContinuedQuote' : 'Quote'}/${unit.id}`;

/**
 * Only unit 110 has an earlier quote to go on with. Insurance is required in building 2, the same
 * building for which minimumOf sets a minimum.
 */
const quoteOf = (unit: Space) => ({
  hasPreviousInsuranceQuote: unit.id === 110,
  previousInsuranceQuoteRecallUrl: unit.id === 110 ? quoteUrl(unit, true) : null,
  insuranceDirectQuoteUrl: quoteUrl(unit),
  isTenantInsuranceRequired: unit.buildingId === 2,
  isCommercialUnit: false,
  needToShowOnlineInsuranceContents: true,
});

/** A policy as the tenant's lists show it. */
function tenantSummary(policy: Policy) {
  const unit = byId(units, policy.unitId)!;
  const { unitAddress, place } = addressOf(unit);
  // Takes out four fields so that they don't reach the tenant's lists; isVerified is still needed
  // below, and the rest goes on unchanged.
  const { policyNumber, policyType, startDate, isVerified, ...summary } = summaryOf(policy);
  return {
    ...summary,
    unitAddress,
    unitDetailAddress: place,
    provinceCode: provinceCodeOf(unit),
    isCommercialUnit: false,
    isWalletPaymentOptionAboutToExpire: isVerified && isEndingSoon(policy),
    isNeedToFixWalletPaymentOption: false,
  };
}

/** The same where no apartment stands around it. */
function homeSummary(policy: Policy) {
  const { needToShowOnlineInsuranceContents, insuranceDirectQuoteUrl } = quoteOf(byId(units, policy.unitId)!);
  return { ...tenantSummary(policy), needToShowOnlineInsuranceContents, insuranceDirectQuoteUrl };
}

/** What the insurer says about itself, in the tenant's language. */
const insurerTexts = (language?: string) =>
  language === 'fr'
    ? {
        question:
          '<p>Que couvre ma police? <a href="https://insurer.sample.test/coverage">En savoir plus</a></p>',
        contact: '<p>Appelez au 1 800 555-0142 ou écrivez à help@insurer.sample.test</p>',
        price: 'Un locataire paie en moyenne 18 dollars par mois.',
        promise: '<p>Un formulaire, et le meilleur prix de <strong>douze assureurs</strong>.</p>',
        terms: '<p>J’accepte les conditions de l’assureur.</p>',
        page: '<p>Cette page de l’assureur explique la police en détail.</p>',
      }
    : {
        question:
          '<p>What does my policy cover? <a href="https://insurer.sample.test/coverage">Learn more</a></p>',
        contact: '<p>Call 1 800 555-0142, or write to help@insurer.sample.test</p>',
        price: 'A tenant pays 18 dollars a month on average.',
        promise: '<p>One form, and the best price of <strong>twelve insurers</strong>.</p>',
        terms: '<p>I agree to the terms of the insurer.</p>',
        page: '<p>This page of the insurer explains the policy at length.</p>',
      };

/**
 * homeSummary is spread after details, so fields that both have come out its way. policyNumber,
 * startDate and isVerified are missing from it and therefore come from details.
 */
function tenantDetails(policy: Policy, language?: string) {
  const texts = insurerTexts(language);
  return {
    ...details(policy),
    ...homeSummary(policy),
    policyCreateUTCTime: policy.createdTime,
    numberOfDocuments: recordFiles.filter(
      (file) => file.documentType === documentType && file.entityId === policy.id,
    ).length,
    insurancePolicyQuestion: policy.isVerified ? texts.question : null,
    insuranceBrokerLogo: 'BrokerLink_En',
    insuranceCompanyContactInfo: texts.contact,
    additionalInsuredNames: policy.isVerified ? ['Paul Tremblay'] : [],
    interestedPartyName: 'Gestion Laurier',
    interestedPartyDetailAddress: '900 boulevard René-Lévesque, Montréal, Québec',
    insuranceCompanyDescription: texts.price,
  };
}

/** The apartments of a tenant, each with its newest policy, if it has one. */
function tenantPolicies(userId: number) {
  const tenant = tenants.find((one) => one.userId === userId)!;
  // The tenant is compared too, so that a policy somebody else has for the same unit doesn't show.
  // The first match is the newest, as policies keeps new ones in front; its status plays no part.
  return unitsOf(tenant).map((unit) => ({
    unit,
    policy: policiesOf(unit).find(({ tenantId }) => tenantId === tenant.id),
  }));
}

/** The policies on a tenant's home page. */
export const homePolicies = (userId: number) =>
  tenantPolicies(userId).flatMap(({ policy }) => (policy ? homeSummary(policy) : []));

/**
 * One card per unit, insured or not. A unit without a policy becomes an invitation:
 * isInvitationCard is true and insurancePolicy is null.
 */
export const tenantInsurance = (userId: number) =>
  tenantPolicies(userId).map(({ unit, policy }) => {
    const { unitAddress, place } = addressOf(unit);
    return {
      id: unit.id,
      spaceAddress: `${unitAddress}, ${place}`,
      isInvitationCard: !policy,
      insurancePolicy: policy ? tenantSummary(policy) : null,
      ...quoteOf(unit),
    };
  });

/** The tenants who don't want to be invited any more, by their user ids. */
export const notInterested = new Set<number>();

/**
 * What a tenant's pages call, along with the plain HTML pages under /Elsewhere that play the
 * insurer's site.
 */
function addTenantPaths(api: Hono) {
  api.get('/Insurance/Units/TenantView', (c) =>
    c.json({ list: tenantInsurance(tenantOf(whoAsks(c)).userId), permissions: {} }),
  );
  api.post('/Insurance/action/NotInterested', (c) => {
    // A set, so saying no twice changes nothing.
    notInterested.add(whoAsks(c).UserId);
    return c.json({});
  });
  api.get('/Insurance/UnitQuoteBaseInfo/:id', (c) => {
    const unit = byId(units, c.req.param('id')) ?? refuse(404, 'This unit does not exist.');
    const isFirst = unit.buildingId === 1;
    return c.json({
      data: {
        insuranceCarrierName: isFirst ? 'Youset' : 'BrokerLink',
        insuranceCompanyName: isFirst ? 'Youset' : 'BrokerLink',
        insuranceCompanyLogo: isFirst ? 'YOUSET' : 'BrokerLink_En',
        insuranceCompanyDescription: insurerTexts(languageOf(c)).promise,
        insuranceCompanyPhoneNumber: isFirst ? '+18005550142' : '+18005550177',
        insuranceDirectQuoteUrl: quoteUrl(unit),
      },
    });
  });
  // Registers the same handler twice; kind is fixed for each turn of the loop and picks the title.
  for (const kind of ['Quote', 'ContinuedQuote'])
    api.get(`/Elsewhere/Insurance/${kind}/:id`, (c) => {
      const unit = byId(units, c.req.param('id')) ?? refuse(404, 'This unit does not exist.');
      const title = kind === 'Quote' ? 'A new quote' : 'Your quote goes on';
      return c.html(`<h1>${title}</h1><p>${addressOf(unit).unitAddress}</p>`);
    });
  // The insurer's confirmation page names a policy by its number.
  api.get('/Insurance/Policies/:number', (c) => {
    // The search below takes in the tenant's id, so somebody else's policy number answers 404 just
    // like an unknown one. The stored number is lowered before it is compared: 'Y-204100' is found
    // under y-204100.
    const tenant = tenantOf(whoAsks(c));
    const policy = policies.find(
      ({ policyNumber, tenantId }) =>
        policyNumber.toLowerCase() === c.req.param('number') && tenantId === tenant.id,
    );
    return c.json({
      data: tenantDetails(policy ?? refuse(404, 'This policy does not exist.'), languageOf(c)),
    });
  });
  api.get('/Insurance/:id/DocumentLink', (c) =>
    c.json({ redirectUrl: `/api/Elsewhere/Insurance/Documents/${Number(c.req.param('id'))}` }),
  );
  // Number() turns the path part into a number, so its raw text doesn't end up in the HTML.
  api.get('/Elsewhere/Insurance/Documents/:id', (c) =>
    c.html(`<h1>Declaration of insurance</h1><p>Policy ${Number(c.req.param('id'))}</p>`),
  );
  api.get('/ApplicationSettings/CustomPages/Insurance/:page', (c) =>
    c.json({ data: { content: insurerTexts(languageOf(c)).page } }),
  );
}

/** A policy that was bought elsewhere and belongs to nobody here yet. */
const unlinkedNumber = 'BL-7001';

function addQuotes(api: Hono) {
  api.get('/Insurance/GetQuoteCreateOptions/:id', (c) => {
    const unit = byId(units, c.req.param('id')) ?? refuse(404, 'This unit does not exist.');
    const { address, city, latitude, longitude } = buildingOf(unit);
    // The first word is taken as the street number and the rest as the name: '12 Long Street'
    // gives '12' and 'Long Street'.
    const [streetNumber, ...street] = address.split(' ');
    const { name, phone } = tenantOf(whoAsks(c));
    // The name is cut at its first space in the same way; a name of one word leaves the last name
    // empty.
    const [firstName, ...lastName] = name.split(' ');
    return c.json({
      data: {
        unitId: unit.id,
        unitName: unit.name,
        tenantFirstName: firstName,
        tenantLastName: lastName.join(' '),
        phoneNumber: phone,
        tenantDateofBirthDto: { year: 1988, month: 5, day: 14 },
        addressLocation: `${address}, ${city}`,
        streetNumber,
        streetName: street.join(' '),
        city,
        provinceCode: provinceCodeOf(unit),
        zipCode: zipCodeOf(unit),
        countryCode: 'CA',
        latitude,
        longitude,
        insuranceCompanyStartNewQuoteTos: insurerTexts(languageOf(c)).terms,
        buyInsuranceInAdvanceDays: 60,
      },
    });
  });
  api.post('/Insurance/action/StartNewQuote', async (c) => {
    const { unitId }: Row = await c.req.json();
    return c.json({ data: { redirectURL: `/api/Elsewhere/Insurance/Quote/${unitId}` } });
  });
  // Hands the one unlinked policy to the tenant who asks, for the tenant's own unit. It works
  // once: after that the number is in policies, and a second try gets the same 404 as a wrong
  // number.
  api.post('/Insurance/action/LinkPolicy', async (c) => {
    const { policyNumber }: Row = await c.req.json();
    const tenant = tenantOf(whoAsks(c));
    if (policyNumber !== unlinkedNumber || policies.some((policy) => policy.policyNumber === policyNumber))
      refuse(404, 'This policy does not exist.');
    // No dates are given, so the defaults apply: it starts today, has no end and is active at
    // once.
    addPolicy({ policyNumber, tenantId: tenant.id, unitId: tenant.unitId, isVerified: true });
    return c.json({});
  });
}

// Proofs of insurance

function addForms(api: Hono) {
  api.get('/Insurance/QueryOptions/InsuranceCarriers', (c) =>
    c.json(
      InsuranceCarriersOptions.map(({ value, name }) => ({
        companyCode: value,
        companyNameEn: name,
        companyNameFr: value === 'Other' ? 'Autre' : name,
      })),
    ),
  );
  api.get('/Insurance/GetManualPolicyCreateOptions/:id', (c) => {
    const unit = byId(units, c.req.param('id')) ?? refuse(404, 'This unit does not exist.');
    const { address, city, province } = buildingOf(unit);
    return c.json({
      data: {
        fullName: tenantOf(whoAsks(c)).name,
        spaceAddress: [`${address} # ${unit.name}`, city, province, zipCodeOf(unit), 'Canada'].join(','),
        manualPolicyMinimumLiabilityCoverage: minimumOf(unit),
      },
    });
  });
  // This and the next path feed two fields that narrow each other: a chosen unit limits the
  // tenants, a chosen tenant limits the units, and with no match for the id the full list comes
  // back.
  api.get('/Insurance/CreateOptions/tenants', (c) => {
    needManager(c);
    const unit = byId(units, c.req.query('unitId'));
    const list = unit ? tenantsIn(unit) : tenants;
    return c.json({ list: list.map(({ id, name }) => ({ id, name })) });
  });
  api.get('/Insurance/CreateOptions/units', (c) => {
    needManager(c);
    const tenant = byId(tenants, c.req.query('tenantId'));
    const list = (tenant ? unitsOf(tenant) : units).map((unit) => ({
      id: unit.id,
      name: unit.name,
      buildingName: buildingOf(unit).name,
      manualPolicyMinimumLiabilityCoverage: minimumOf(unit),
    }));
    return c.json({ list });
  });
  api.post('/Insurance', async (c) => {
    needManager(c);
    const { unitId, tenantId, manualVerificationStatus, tempDocuments, ...body }: Row = await c.req.json();
    // proofFrom copies only the fields it knows, so other keys in the body don't reach the policy.
    // The manager's review status replaces the default 'PendingReview'.
    const policy = addPolicy({ ...proofFrom(body), unitId, tenantId, manualVerificationStatus });
    // Comes after addPolicy because the files are linked by the new policy's id.
    attach(policy, whoAsks(c).UserId, tempDocuments);
    return c.json({ id: policy.id });
  });
  // A tenant's own proof. It keeps the default 'PendingReview', since no status is taken from the
  // body, and the name typed in replaces the tenant's name as holder.
  api.post('/Insurance/action/TenantUpload', async (c) => {
    const { unitId, fullName, tempDocuments, ...body }: Row = await c.req.json();
    const tenant = tenantOf(whoAsks(c));
    // Checked before anything is stored, so a refusal leaves no policy behind. Extra units pass as
    // well. The comparison is strict: unitId must arrive as a number.
    if (!unitsOf(tenant).some(({ id }) => id === unitId)) refuse(403, 'Access denied');
    const policy = addPolicy({
      ...proofFrom(body),
      unitId,
      tenantId: tenant.id,
      policyHolderName: fullName,
    });
    attach(policy, tenant.userId, tempDocuments);
    return c.json({ id: policy.id });
  });
  api.post('/Insurance/action/CancelManualPolicy/:id', (c) => {
    needManager(c);
    const policy = byId(policies, c.req.param('id')) ?? refuse(404, 'This policy does not exist.');
    // The policy stays in the list; the date alone makes statusOf answer 'Cancelled' from now on,
    // and the main list then hides it unless cancelled ones are asked for.
    Object.assign(policy, { cancelledDate: dayAgo(0), subStatus: 'ManualTerminatedByManager' });
    return c.json({});
  });
  api.post('/Insurance/:id/action/UploadDocument', async (c) => {
    needManager(c);
    return c.json({ id: await receiveFile(c) });
  });
  api.delete('/Insurance/:id/action/DeleteDocument/:documentId', (c) => {
    needManager(c);
    const file = byId(recordFiles, c.req.param('documentId'));
    // The check matters: for a missing file indexOf gives -1, and splice would then remove the
    // last file of the list. Deleting a file that is already gone answers like a success.
    if (file) recordFiles.splice(recordFiles.indexOf(file), 1);
    return c.json({});
  });
}

/**
 * Call once, when the server is put together. Hono tries routes in the order they were added, so
 * the fixed paths go in ahead of those that addList and addRecord register.
 */
export function addInsurance(api: Hono) {
  addSeeds();
  addTenantPaths(api);
  addQuotes(api);
  addForms(api);
  addManagerLists(api);
  addRecord(api, 'Insurance', {
    rows: (user) =>
      isTenant(user) ? policies.filter(({ tenantId }) => tenantId === tenantOf(user).id) : policies,
    // Tenant and manager open the same record but get different fields: the tenant's version has
    // the insurer's texts, the manager's has codes, notes and the decline reason.
    details: (policy, user, c) =>
      isTenant(user) ? tenantDetails(policy, languageOf(c)) : companyDetails(policy),
    // Policies bought online are the insurer's to change, so a manager may edit their notes but
    // not their details, nor cancel them. An uploaded proof can be cancelled until it has a
    // cancelled date.
    permissions: ({ isVerified, cancelledDate }, user) => ({
      canEditInsurancePolicy: !isTenant(user),
      canEditInsurancePolicyDetail: !isTenant(user) && !isVerified,
      canCancelInsurancePolicy: !isTenant(user) && !isVerified && !cancelledDate,
    }),
    documentType,
    change,
  });
}
