import type { Hono } from 'hono';
import { companyName, employees, tenants } from '../company';
import type { Claims } from '../session';
import { isTenant, whoAsks } from '../session';
import { drawnPicture } from './files';

type Account = Record<string, any>;

/** Given to terms that have been replaced since. */
const expiredConsent = {
  eventType: 'TermsOfService',
  eventSubtype: 'TermsOfService',
  consentType: 0,
  expirationTime: '2024-01-01T00:00:00Z',
};

/** Tenants see it on their home, on a colour of its own. */
const companyLogo = {
  logoStorageItem: { url: drawnPicture(companyName) },
  cardBackgroundColor: '#1f3d36',
  companyTitleColor: '#ffffff',
  isEnableTitleWithLogo: true,
  titleInEnglish: `${companyName}, property managers`,
  titleInFrench: `${companyName}, gestionnaires immobiliers`,
};

const accounts = new Map<number, Account>();

/** The profile of a user, kept with what the user changed in it. */
export function account(userId: number): Account {
  const known = accounts.get(userId);
  if (known) return known;
  const employee = employees.find((one) => one.userId === userId);
  const person = employee ?? tenants.find((one) => one.userId === userId)!;
  const [firstName, ...rest] = person.name.split(' ');
  const made: Account = {
    id: userId,
    userType: employee ? 1 : 2,
    type: employee ? 1 : 2,
    firstName,
    lastName: rest.join(' '),
    name: person.name,
    accountName: companyName,
    email: person.email,
    mobileNumber: person.phone,
    jobTitle: employee?.jobTitle ?? null,
    language: 'en',
    contact24Hours: false,
    notifyFrom: 480,
    notifyTo: 1200,
    notificationOptionsEmail: true,
    notificationOptionsSms: false,
    notificationOptionsVoice: false,
    pushNotification: true,
    isReceiveProductNewsLetters: false,
    isReceiveOffers: false,
    isShowIntercom: false,
    logo: employee ? null : companyLogo,
    // The leasing agent books tours on the listing platform.
    isQuorvaneAccount: employee?.jobTitle === 'Leasing agent',
    isTOSAccepted: userId !== tenants[5]!.userId,
    userConsents: userId === tenants[6]!.userId ? [expiredConsent] : [],
    geolocationUserSetting: { forceTracking: false },
    tenantCanOnlinePay: 'true',
  };
  accounts.set(userId, made);
  return made;
}

/** Names that the company gives in both languages come in the user's. */
export const isFrench = ({ UserId }: Claims) => account(UserId).language === 'fr';

/** All keys of the manager's menu: a page shows once it exists. */
const MANAGER_MENU = `
  Buildings BuildingsDetails Units UnitsDetails Parkings Storages Vacancies
  OwnersIndividualOwners OwnersIndividualOwnersDetail OwnersCorporateOwners OwnersCorporateOwnersDetail
  OwnersCondoAssociations OwnersCondoAssociationsDetail
  Tenants TenantsDetails Leases LeasesDetails LeasesDetailsInformation LeasesDetailsDocuments
  LeasesDetailsTransactions LeasesDetailsDeposits DocumentsList
  Tickets TicketsChat IssuesCurrent IssuesDetails IssuesPast IssuesPastDetails ScheduledIssues
  Accounting AccountingBalanceList AccountingTransactionList AccountingDeposits AccountingDepositBalanceList
  AccountingDepositTransactionList
  ExpensesBills ExpensesBillsPayments ExpensesBillsPaymentsDetail ExpensesRecurringBills
  ExpensesRecurringBillsDetail VendorList VendorDetail
  Employees EmployeesDetails TeamMap TimeTrackingTimeSummary TimeTrackingTimeSheets TimeTrackingTimeEntries
  TimeTrackingProjects
  Inquiries Leads LeadsLegacy LeadsLegacyDetailInformation Showings Applications CallsAndTextLogs
  Amenities Reservations InsuranceUnits InsurancePolicies`;
const TENANT_MENU =
  'Tickets TicketsChat IssuesDetails Payments Documents Buildings BuildingsDetails tenant-insurance DudaVode TenantPerks Amenities Reservations ReservationsPast';

export function addUsers(api: Hono) {
  api.get('/Menus', (c) =>
    c.json(
      (whoAsks(c).UserTypeValue === 1 ? MANAGER_MENU : TENANT_MENU)
        .trim()
        .split(/\s+/)
        .map((key) => ({ key, name: key, mpId: '1' })),
    ),
  );

  api.get('/Users/Current', (c) =>
    c.json({
      data: account(whoAsks(c).UserId),
      permissions: {
        canViewDashboardCards: true,
        isEnableTimeTracking: true,
        canCreateTimeEntries: !isTenant(whoAsks(c)),
      },
    }),
  );

  for (const path of ['/Users/Current', '/Users/Current/Tenant'])
    api.put(path, async (c) =>
      c.json({ data: Object.assign(account(whoAsks(c).UserId), await c.req.json()) }),
    );

  for (const page of ['TermOfService', 'PrivacyPolicy', 'RefundPolicy'])
    api.get(`/ApplicationSettings/CustomPages/CurrentUser/${page}`, (c) =>
      c.json({
        data: {
          documentLanguage: c.req.header('Accept-Language') === 'fr' ? 'French' : 'English',
          documentType: page,
          documentVersion: '2',
          documentUserType: whoAsks(c).UserTypeValue,
          documentHash: `${page}-2`,
          content: '<h3>Sample document</h3><p>These are the terms of the sample company.</p>',
        },
      }),
    );

  api.put('/Users/Current/AcceptTermsOfServiceWithConsent', (c) => {
    account(whoAsks(c).UserId).isTOSAccepted = true;
    return c.json({});
  });
  api.put('/users/current/addCustomConsent', async (c) => {
    const { eventType, eventSubtype, consentType } = await c.req.json();
    const profile = account(whoAsks(c).UserId);
    // Type 2 says that the document was shown, not that the user agreed.
    if (consentType !== 2)
      profile.userConsents = [
        ...profile.userConsents.filter((one: Account) => one.eventType !== eventType),
        { eventType, eventSubtype, consentType },
      ];
    return c.json({});
  });

  for (const action of ['register', 'unregister', 'test'])
    api.post(`/PushNotification/action/${action}`, (c) => c.json({}));

  api.get('/Dashboard/Permissions', (c) => c.json({ permissions: { canViewDashboardCards: true } }));
  api.get('/TimeTracking/TimeSheets/CurrentUser/action/GetStartDayOfWeek', (c) => c.json({ data: 1 }));
}
