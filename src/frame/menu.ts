import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';

/** The key in the server's menu that opens each page. Keys are compared exactly. */
const menuKeys = {
  tenants: { displayList: 'Tenants', displayDetail: 'TenantsDetails' },
  leases: {
    displayList: 'Leases',
    displayDetail: 'LeasesDetails',
    displayDetailInfo: 'LeasesDetailsInformation',
    displayDetailDocuments: 'LeasesDetailsDocuments',
    displayDetailTransactions: 'LeasesDetailsTransactions',
    displayDetailSecurityDeposit: 'LeasesDetailsDeposits',
  },
  payments: { displayList: 'Payments' },
  tenantDocument: { displayList: 'Documents' },
  documents: { displayList: 'DocumentsList' },
  buildings: { displayList: 'Buildings', displayDetail: 'BuildingsDetails' },
  landlords: { displayList: 'Landlords', displayDetail: 'LandlordsDetails' },
  units: { displayList: 'Units', displayDetail: 'UnitsDetails' },
  parking: { displayList: 'Parkings' },
  storage: { displayList: 'Storages' },
  employees: { displayList: 'Employees', displayDetail: 'EmployeesDetails' },
  leads: { displayList: 'LeadsLegacy', displayDetail: 'LeadsLegacyDetailInformation' },
  inquiry: { displayList: 'Inquiries' },
  leadsContact: { displayList: 'Leads' },
  showings: { displayList: 'Showings' },
  vacantUnits: { displayList: 'Vacancies' },
  accounting: { displayList: 'Accounting' },
  balance: { displayList: 'AccountingBalanceList' },
  transaction: { displayList: 'AccountingTransactionList' },
  billPayments: { displayList: 'ExpensesBillsPayments', displayDetail: 'ExpensesBillsPaymentsDetail' },
  tickets: { displayList: 'Tickets', displayDetail: 'TicketsChat' },
  openTickets: { displayList: 'IssuesCurrent', displayDetail: 'IssuesDetails' },
  scheduledIssues: { displayList: 'ScheduledIssues' },
  ticketRatings: { displayList: 'IssuesCurrent' },
  pastTickets: { displayList: 'IssuesPast', displayDetail: 'IssuesPastDetails' },
  individualOwners: { displayList: 'OwnersIndividualOwners', displayDetail: 'OwnersIndividualOwnersDetail' },
  corporateOwners: { displayList: 'OwnersCorporateOwners', displayDetail: 'OwnersCorporateOwnersDetail' },
  condoAssociations: {
    displayList: 'OwnersCondoAssociations',
    displayDetail: 'OwnersCondoAssociationsDetail',
  },
  vendors: { displayList: 'VendorList', displayDetail: 'VendorDetail' },
  tenantInsurance: { displayList: 'tenant-insurance', displayDetail: 'tenant-insurance' },
  insuranceUnits: { displayList: 'InsuranceUnits' },
  insurancePolicies: { displayList: 'InsurancePolicies', displayDetail: 'InsurancePolicies' },
  expensesBills: { displayList: 'ExpensesBills' },
  securityDeposit: {
    displayList: 'AccountingDeposits',
    displayBalance: 'AccountingDepositBalanceList',
    displayTransactions: 'AccountingDepositTransactionList',
  },
  expensesRecurringBills: {
    displayList: 'ExpensesRecurringBills',
    displayDetail: 'ExpensesRecurringBillsDetail',
  },
  teamTime: {
    displayList: 'TimeTrackingTimeSummary',
    displayTimeSheets: 'TimeTrackingTimeSheets',
    displayRawEntries: 'TimeTrackingTimeEntries',
    displayProjects: 'TimeTrackingProjects',
  },
  tenantPerks: { displayList: 'TenantPerks' },
  tenantDudaVode: { displayList: 'DudaVode' },
  amenities: { displayList: 'Amenities' },
  reservations: { displayList: 'Reservations' },
  teamMap: { displayList: 'TeamMap' },
  applications: { displayList: 'Applications' },
  callsAndTextsLogs: { displayList: 'CallsAndTextLogs' },
} as const;

/** The tenant's amenity pages have no key of their own: they are known by their names. */
const tenantMenuNames = {
  tenantAmenities: { displayList: ['Amenities'] },
  tenantReservations: { displayList: ['Reservations', 'ReservationsPast'] },
} as const;

type MenuKeys = typeof menuKeys & typeof tenantMenuNames;

/** What the user may see: a record for each feature. */
export type Menu = { [Feature in keyof MenuKeys]: { [Flag in keyof MenuKeys[Feature]]: boolean } };

export type MenuItem = { key?: string; name?: string; mpId?: string };

export const Menu = {
  fromJson(items: MenuItem[] | null = []): Menu {
    const list = items ?? [];
    const tenantItems = list.filter(({ mpId }) => mpId !== '-1');
    return {
      ...mapFlags(menuKeys, (key) => list.some((item) => item.key === key)),
      ...mapFlags(tenantMenuNames, (names) => tenantItems.some(({ name }) => names.includes(name))),
    } as Menu;
  },
};

function mapFlags(features: Record<string, Record<string, any>>, isShown: (value: any) => boolean) {
  return Object.fromEntries(
    Object.entries(features).map(([feature, flags]) => [
      feature,
      Object.fromEntries(Object.entries(flags).map(([flag, value]) => [flag, isShown(value)])),
    ]),
  );
}

export const setMenu = createAction<Menu>('user/SET_MENU');

export const menuReducer = createReducer(Menu.fromJson(), (on) => {
  on.addCase(setMenu, (_, { payload }) => payload);
});

export const menuSelectors = { getMenu: ({ panel }: RootState) => panel.menu };
