import type { PageAccess } from '#/frame/Feature';
import type { Menu } from '#/frame/menu';

/** A row that opens a page, or one tab of it. */
export interface MenuRow {
  /** Of the texts in the section `sideMenu`. */
  label: string;
  icon?: string;
  when?: (access: PageAccess) => boolean;
  /** The page, or the tab of the page named by `page`. */
  route: string;
  page?: string;
  /** Stands below the others and does not scroll away. */
  isPinned?: boolean;
}

/** A row that opens and closes the rows under it. It shows when the user has any of them. */
export interface MenuGroup {
  key: string;
  label: string;
  icon: string;
  rows: (MenuRow | MenuGroup)[];
}

export type MenuEntry = MenuRow | MenuGroup;

/** Whether the list of any of these features is shown. */
const shows =
  (...features: (keyof Menu)[]) =>
  ({ menu }: PageAccess) =>
    features.some((feature) => menu[feature].displayList);

const timePage = ({ isManagerInAtLeastOneProject }: PageAccess) => isManagerInAtLeastOneProject;

/** The manager's menu. A row shows once its page exists and the server's menu allows it. */
export const managerSections: MenuEntry[] = [
  {
    key: 'PROPERTIES',
    label: 'properties',
    icon: 'city-variant-outline',
    rows: [
      { label: 'buildings', icon: 'office-building-outline', when: shows('buildings'), route: 'Buildings' },
      {
        key: 'SPACES',
        label: 'spaces',
        icon: 'view-grid-outline',
        rows: [
          { label: 'units', when: shows('units'), route: 'Units', page: 'Space' },
          { label: 'parking', when: shows('parking'), route: 'Parkings', page: 'Space' },
          { label: 'storage', when: shows('storage'), route: 'Storages', page: 'Space' },
        ],
      },
    ],
  },
  {
    key: 'AMENITIES',
    label: 'amenities',
    icon: 'pool',
    rows: [
      {
        label: 'reservations',
        icon: 'calendar-check-outline',
        when: shows('reservations'),
        route: 'ReservationList',
        page: 'Amenity',
      },
      { label: 'amenities', icon: 'pool', when: shows('amenities'), route: 'AmenityList', page: 'Amenity' },
    ],
  },
  {
    key: 'MARKETING',
    label: 'marketing',
    icon: 'bullhorn-outline',
    rows: [
      { label: 'vacantUnits', icon: 'home-search-outline', when: shows('vacantUnits'), route: 'Vacancies' },
      { label: 'leads', icon: 'account-star-outline', when: shows('leads'), route: 'Leads' },
      { label: 'inquires', icon: 'chat-question-outline', when: shows('inquiry'), route: 'Inquiries' },
      {
        label: 'callsAndText',
        icon: 'phone-message-outline',
        when: shows('callsAndTextsLogs'),
        route: 'CallsAndTextLogs',
      },
      {
        label: 'leadsContact',
        icon: 'account-star-outline',
        when: shows('leadsContact'),
        route: 'LeadsContact',
      },
      { label: 'showings', icon: 'door-open', when: shows('showings'), route: 'Showings' },
    ],
  },
  {
    key: 'APPLICATIONS',
    label: 'applications',
    icon: 'file-sign',
    rows: [
      {
        label: 'applications',
        icon: 'file-sign',
        when: shows('applications'),
        route: 'ApplicationList',
      },
    ],
  },
  {
    key: 'TEAM',
    label: 'team',
    icon: 'account-group-outline',
    rows: [
      { label: 'employees', icon: 'badge-account-outline', when: shows('employees'), route: 'Employees' },
      { label: 'teamMap', icon: 'map-marker-outline', when: shows('teamMap'), route: 'TeamMap' },
      {
        key: 'TIME',
        label: 'time',
        icon: 'timer-outline',
        rows: [
          {
            label: 'teamTime',
            when: (access) => shows('teamTime')(access) && timePage(access),
            route: 'TeamTimeList',
            page: 'TeamTimeList',
          },
          {
            label: 'employeeTime',
            when: (access) => shows('teamTime')(access) && !timePage(access),
            route: 'EmployeeTimeDetail',
          },
          ...['TeamTimeList', 'EmployeeTimeDetail'].flatMap((page, index): MenuRow[] => [
            {
              label: 'timesheets',
              when: (access) => access.menu.teamTime.displayTimeSheets && timePage(access) === !index,
              route: 'TimesheetList',
              page,
            },
            {
              label: 'rawEntries',
              when: (access) => access.menu.teamTime.displayRawEntries && timePage(access) === !index,
              route: 'RawEntryList',
              page,
            },
          ]),
          { label: 'projects', when: ({ menu }) => menu.teamTime.displayProjects, route: 'ProjectList' },
        ],
      },
    ],
  },
  {
    key: 'OWNERS',
    label: 'owners',
    icon: 'account-tie-outline',
    rows: [
      {
        label: 'individualOwners',
        icon: 'account-outline',
        when: shows('individualOwners'),
        route: 'OwnersIndividualOwners',
        page: 'OwnerList',
      },
      {
        label: 'corporateOwners',
        icon: 'domain',
        when: shows('corporateOwners'),
        route: 'OwnersCorporateOwners',
        page: 'OwnerList',
      },
      {
        label: 'condoAssociations',
        icon: 'home-group',
        when: shows('condoAssociations'),
        route: 'OwnersCondoAssociations',
        page: 'OwnerList',
      },
    ],
  },
  {
    key: 'TENANTS_LEASES',
    label: 'tenantsAndLeases',
    icon: 'file-account-outline',
    rows: [
      { label: 'tenants', icon: 'account-multiple-outline', when: shows('tenants'), route: 'Tenants' },
      { label: 'leases', icon: 'file-document-outline', when: shows('leases'), route: 'Leases' },
    ],
  },
  {
    key: 'INSURANCE',
    label: 'employeeInsurance',
    icon: 'shield-home-outline',
    rows: [
      {
        label: 'insuranceUnit',
        icon: 'home-outline',
        when: shows('insuranceUnits'),
        route: 'InsuranceUnitList',
        page: 'InsuranceList',
      },
      {
        label: 'insurancePolicy',
        icon: 'shield-check-outline',
        when: shows('insurancePolicies'),
        route: 'InsurancePolicyList',
        page: 'InsuranceList',
      },
    ],
  },
  {
    key: 'COMMUNICATION',
    label: 'communication',
    icon: 'forum-outline',
    rows: [
      {
        label: 'openTickets',
        icon: 'ticket-outline',
        when: shows('openTickets'),
        route: 'OpenTicketsList',
        page: 'IssuesCurrent',
      },
      {
        label: 'scheduledTickets',
        icon: 'calendar-clock-outline',
        when: shows('scheduledIssues'),
        route: 'ScheduledTickets',
      },
      {
        label: 'ticketRating',
        icon: 'emoticon-happy-outline',
        when: shows('ticketRatings'),
        route: 'TicketRating',
      },
      {
        label: 'pastTickets',
        icon: 'archive-outline',
        when: shows('pastTickets'),
        route: 'IssuesPast',
        page: 'IssuesCurrent',
      },
    ],
  },
  {
    key: 'ACCOUNTING',
    label: 'accounting',
    icon: 'calculator-variant-outline',
    rows: [
      {
        key: 'LEASE',
        label: 'leases',
        icon: 'file-document-outline',
        rows: [
          { label: 'balance', when: shows('balance'), route: 'AccountingBalanceList' },
          { label: 'transaction', when: shows('transaction'), route: 'AccountingTransactionList' },
        ],
      },
      {
        key: 'EXPENSES',
        label: 'expenses',
        icon: 'receipt-text-outline',
        rows: [
          { label: 'bills', when: shows('expensesBills'), route: 'BillList', page: 'ExpensesBillList' },
          {
            label: 'recurringBills',
            when: shows('expensesRecurringBills'),
            route: 'RecurringBillList',
            page: 'ExpensesBillList',
          },
          { label: 'billPayments', when: shows('billPayments'), route: 'ExpensesBillsPayments' },
        ],
      },
      {
        key: 'SECURITY_DEPOSIT',
        label: 'securityDeposit',
        icon: 'safe',
        rows: [
          {
            label: 'balance',
            when: ({ menu }) => menu.securityDeposit.displayBalance,
            route: 'SecurityDepositBalanceList',
          },
          {
            label: 'transaction',
            when: ({ menu }) => menu.securityDeposit.displayTransactions,
            route: 'SecurityDepositTransactionList',
          },
        ],
      },
    ],
  },
  {
    key: 'VENDORS',
    label: 'vendors',
    icon: 'hammer-wrench',
    rows: [{ label: 'vendors', icon: 'hammer-wrench', when: shows('vendors'), route: 'VendorList' }],
  },
  {
    label: 'documents',
    icon: 'file-multiple-outline',
    when: shows('documents'),
    route: 'ManagerDocumentList',
  },
  { label: 'queuedExports', icon: 'clipboard-list-outline', route: 'QueuedExports', isPinned: true },
];

/** The tenant's menu. */
export const tenantSections: MenuEntry[] = [
  { label: 'tenantDashboard', icon: 'view-dashboard-outline', route: 'TenantDashboard' },
  { label: 'tickets', icon: 'forum-outline', when: shows('tickets'), route: 'Tickets' },
  {
    label: 'reservations',
    icon: 'calendar-check-outline',
    when: shows('tenantReservations'),
    route: 'TenantReservationList',
    page: 'TenantReservation',
  },
  { label: 'amenities', icon: 'pool', when: shows('tenantAmenities'), route: 'TenantAmenityList' },
  { label: 'payments', icon: 'credit-card-outline', when: shows('payments'), route: 'Leases' },
  {
    label: 'tenantInsurance',
    icon: 'shield-home-outline',
    when: shows('tenantInsurance'),
    route: 'TenantInsurance',
  },
  { label: 'dudaVode', icon: 'truck-outline', when: shows('tenantDudaVode'), route: 'TenantMoving' },
  { label: 'buildingsInfo', icon: 'office-building-outline', when: shows('buildings'), route: 'Buildings' },
  { label: 'documents', icon: 'file-multiple-outline', when: shows('tenantDocument'), route: 'Documents' },
  { label: 'perks', icon: 'gift-outline', when: shows('tenantPerks'), route: 'TenantPerks' },
];

/** The page that a row opens. */
export const pageOf = ({ page, route }: MenuRow) => page ?? route;

/** All rows that open a page, those of groups among them. */
export const openingRows = (entries: MenuEntry[]): MenuRow[] =>
  entries.flatMap((entry) => ('rows' in entry ? openingRows(entry.rows) : [entry]));

/** The keys of the groups that a row stands in, outermost first. */
export function groupsOf(entries: MenuEntry[], row: MenuRow): string[] {
  const group = entries.find((entry) => 'rows' in entry && openingRows(entry.rows).includes(row));
  return group && 'rows' in group ? [group.key, ...groupsOf(group.rows, row)] : [];
}

/** What this user sees of a menu: allowed rows whose page exists, and groups that hold any. */
export function visibleEntries(entries: MenuEntry[], access: PageAccess, hasPage: (name: string) => boolean) {
  return entries.flatMap((entry): MenuEntry[] => {
    if (!('rows' in entry)) return (entry.when?.(access) ?? true) && hasPage(pageOf(entry)) ? [entry] : [];
    const rows = visibleEntries(entry.rows, access, hasPage);
    return rows.length ? [{ ...entry, rows }] : [];
  });
}
