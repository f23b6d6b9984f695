import { documentsTab } from '#/components/documents/documentsTab';
import { strings } from '#/core/texts/strings';
import type { Feature, Page, PageTab, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';
import { sendGeolocation } from '#/frame/sendGeolocation';
import { every } from '#/frame/workers';
import { employeePage } from './Employee';
import { whenTracked } from './Tracking/whenTracked';

const information: PageTab = {
  tabName: 'Informations',
  tabTitle: () => strings.common.Information,
  tabComponent: lazyScreen(() => import('./Employees/EmployeeInformation')),
};
const projects: PageTab = {
  tabName: 'Projects',
  tabTitle: () => strings.sideMenu.projects,
  tabComponent: lazyScreen(() => import('./Employees/EmployeeProjects')),
};

const ProjectExpenses = lazyScreen(() => import('./Projects/ProjectExpenses'));

/** One page for each set of tabs that a viewer may see. Time tracking adds the timesheet where it belongs. */
const employeePages: Page[] = [true, false].flatMap((hasDocuments) =>
  [true, false].map((hasTimesheet) => ({
    name: employeePage(hasDocuments, hasTimesheet),
    title: ({ name = '' }) => name,
    tabs: [information, projects, ...(hasDocuments ? [documentsTab('EmployeeDocument')] : [])],
  })),
);

export const manager: PanelParts = {
  drawer: [
    {
      name: 'Employees',
      title: () => strings.employees.title,
      screen: lazyScreen(() => import('./Employees/EmployeeList')),
    },
    {
      name: 'ProjectList',
      title: () => strings.teamTime.project.title,
      screen: lazyScreen(() => import('./Projects/ProjectList')),
    },
    {
      name: 'TeamMap',
      title: () => strings.sideMenu.teamMap,
      tabs: [
        {
          tabName: 'TeamMapView',
          tabTitle: () => strings.sideMenu.teamMap,
          tabComponent: lazyScreen(() => import('./Map/TeamMap')),
        },
        {
          tabName: 'LocationLogs',
          tabTitle: () => strings.sideMenu.logs,
          tabComponent: lazyScreen(() => import('./Map/LocationLogList')),
        },
      ],
    },
  ],
  stack: [
    ...employeePages,
    {
      name: 'ProjectDetail',
      title: ({ name = '' }) => name,
      tabs: [
        {
          tabName: 'Summary',
          tabTitle: () => strings.common.Summary,
          tabComponent: lazyScreen(() => import('./Projects/ProjectSummary')),
        },
        {
          tabName: 'WorkedHours',
          tabTitle: () => strings.teamTime.project.detail.tabNameWorkedHours,
          tabComponent: lazyScreen(() => import('./Projects/ProjectHours')),
        },
        {
          tabName: 'Expenses',
          tabTitle: () => strings.sideMenu.expenses,
          tabComponent: ProjectExpenses,
        },
        {
          tabName: 'PmInvoices',
          tabTitle: () => strings.teamTime.project.pmInvoiceTabName,
          tabComponent: lazyScreen(() => import('./Projects/ProjectInvoices')),
        },
        {
          tabName: 'ProjectTickets',
          tabTitle: () => strings.teamTime.project.detail.tabNameTicket,
          tabComponent: lazyScreen(() => import('./Projects/ProjectTickets')),
        },
        {
          tabName: 'Settings',
          tabTitle: () => strings.teamTime.project.detail.settings,
          tabComponent: lazyScreen(() => import('./Settings/ProjectSettingsTab')),
        },
      ],
    },
  ],
  modals: [
    {
      name: 'TaskCreate',
      title: () => strings.teamTime.task.createTask,
      screen: lazyScreen(() => import('./CreateTask')),
    },
    { name: 'WorkedExpenses', title: ({ title }) => title, screen: ProjectExpenses },
  ],
  overPanel: whenTracked(lazyScreen(() => import('./Tracking/ForceTrackingDialog'))),
  inSideMenu: whenTracked(lazyScreen(() => import('./Tracking/LocationTracking'))),
};

export const states: Feature['states'] = {
  PANEL_MANAGER_LOCATION_PERMISSION: lazyScreen(() => import('./Tracking/LocationPermission')),
};

export const workers = [
  every(
    sendGeolocation,
    later(() => import('./positionReports'), 'reportPosition'),
  ),
];

export const queueEffects: Feature['queueEffects'] = [{ key: 'SEND_GEOLOCATION', isSilent: true }];

export const recordBodies: Feature['recordBodies'] = {
  updatedProject: later(() => import('./Settings/projectSettings'), 'updatedProject'),
};
