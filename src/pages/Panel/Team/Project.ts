import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import type { BillRow } from '#/pages/Panel/Expenses/Bill';
import { Bill } from '#/pages/Panel/Expenses/Bill';
import { BaseTicketModel } from '#/pages/Panel/Ticket/BaseTicketModel';
import type { TicketRow } from '#/pages/Panel/Ticket/Ticket';
import { Ticket } from '#/pages/Panel/Ticket/Ticket';

const { state: filter, TicketKeys } = FilterProperty;

const properties = {
  id: 'int',
  projectName: 'string?',
  projectCode: 'string?',
  isActive: 'bool?',
  timeTrackingProjectType: 'string?',
  timeTrackingProjectHourlyRateMode: 'string?',
  projectManagers: 'string?',
  numberOfBuildings: 'int?',
  numberOfEmployees: 'int?',
  numberOfTickets: 'int?',
  totalWorkedTimeInHours: 'float?',
  totalBillableWorkedTimeInHours: 'float?',
  totalUnBilledWorkedTimeInHours: 'float?',
  totalUnBilledWorkedTimeInMinutes: 'float?',
  unBilledPropertyManagementExpenseAmount: 'float?',
  billedInvoiceAmountOwing: 'float?',
} as const;

export type ProjectRow = RowOf<typeof properties>;

/** What hours are worked for. The details are the figures of the summary. */
export const Project = {
  baseUrl: 'TimeTracking/Projects',
  urlSuffix: 'action/GetDashboard',
  detailsMethod: 'POST',
  filtersKey: 'project-filters',
  permissionsKey: 'project-permissions',
  detailsKey: 'project-details',
  listParams: { isShowCancelledItem: true, isShowExpiredItem: true },
  searchParams: ['building', 'projectName'],
  schema: { name: 'Project', primaryKey: 'id', properties },

  getFilterProperties() {
    const texts = strings.teamTime.project.filters;
    return [
      filter('isShowCancelled', texts.isShowInactive, 'BOOL'),
      filter('building', texts.building, 'LIST', null, null, true),
      filter('projectName', texts.projectName, 'LIST', null, null, true),
      filter('timeTrackingProjectType', texts.timeTrackingProjectType, 'LIST', null, null, true),
      filter('timeTrackingProjectHourlyRateMode', texts.timeTrackingProjectHourlyRateMode, 'LIST'),
      filter('numberOfTickets', texts.numberOfTickets, 'NUMBER_RANGE'),
      filter('numberOfBuildings', texts.numberOfBuildings, 'NUMBER_RANGE'),
      filter('projectManagers', texts.projectManagers, 'LIST'),
      filter('numberOfEmployees', texts.numberOfEmployees, 'NUMBER_RANGE'),
      filter('totalWorkedTimeInHours', texts.totalWorkedTimeInHours, 'NUMBER_RANGE'),
      filter('totalBillableWorkedTimeInHours', texts.totalBillableWorkedTimeInHours, 'NUMBER_RANGE'),
      filter('totalUnBilledWorkedTimeInHours', texts.totalUnBilledWorkedTimeInHours, 'NUMBER_RANGE'),
      filter(
        'unBilledPropertyManagementExpenseAmount',
        texts.unBilledPropertyManagementExpenseAmount,
        'NUMBER_RANGE',
      ),
      filter('billedInvoiceAmountOwing', texts.billedInvoiceAmountOwing, 'NUMBER_RANGE'),
    ];
  },
} satisfies ListModel<ProjectRow>;

const billSchema = { name: 'ProjectBill', primaryKey: 'id', properties: Bill.schema.properties };

/** What was spent on a project. */
export const projectExpenses = (projectId: number): ListModel<BillRow> => ({
  baseUrl: `TimeTracking/Projects/${projectId}/SummaryExpenses`,
  filtersKey: 'project-expenses-filters',
  permissionsKey: 'project-expenses-permissions',
  schema: billSchema,

  getFilterProperties() {
    const texts = strings.teamTime.project.expenses.filters;
    return [
      filter('billNumber', texts.billNumber, 'LIST'),
      filter('billableType', texts.billableType, 'LIST'),
      filter('buildingName', texts.buildingName, 'LIST'),
      filter('issueGeneratedId', texts.issueGeneratedId, 'LIST'),
      filter('billingDate', texts.billingDate, 'DATE'),
      filter('dueDate', texts.dueDate, 'DATE'),
      filter('amountOwing', texts.amountOwing, 'NUMBER_RANGE'),
      filter('creatorName', texts.creatorName, 'LIST'),
      filter('billStatus', texts.billStatus, 'LIST'),
      filter('payorName', texts.payorName, 'LIST'),
      filter('payeeName', texts.payeeName, 'LIST'),
      filter('unitName', texts.unitName, 'LIST'),
    ];
  },
});

/** What the company has billed for a project. */
export const projectInvoices = (projectId: number): ListModel<BillRow> => ({
  baseUrl: `TimeTracking/Projects/${projectId}/SummaryInvoices`,
  filtersKey: 'project-pm-invoice-filters',
  permissionsKey: 'project-pm-invoice-permissions',
  schema: billSchema,

  getFilterProperties() {
    const texts = strings.teamTime.project.pmInvoice.filters;
    return [
      filter('billNumber', texts.billNumber, 'LIST'),
      filter('buildingName', texts.buildingName, 'LIST'),
      filter('billingDate', texts.billingDate, 'DATE'),
      filter('dueDate', texts.dueDate, 'DATE'),
      filter('creatorName', texts.creatorName, 'LIST'),
      filter('billStatus', texts.billStatus, 'LIST'),
      filter('totalAmount', texts.totalAmount, 'NUMBER_RANGE'),
      filter('unitName', texts.unitName, 'LIST'),
    ];
  },
});

/** The tickets that a project is about. */
export const projectTickets = (projectId: number): ListModel<TicketRow> => ({
  ...BaseTicketModel,
  baseUrl: `TimeTracking/Projects/${projectId}/Issues`,
  filtersKey: 'project-ticket-filters',
  permissionsKey: 'project-ticket-permissions',
  schema: {
    name: 'ProjectTicket',
    primaryKey: 'id',
    properties: { ...Ticket.schema.OPEN.properties, isGeneratedBySystem: 'bool?' },
  },
  getFilterProperties: () =>
    BaseTicketModel.getFilterProperties().filter(({ key }) => key !== TicketKeys.relatedProjects),
});

const hoursProperties = {
  id: 'int',
  employeeName: 'string?',
  employeeTitle: 'string?',
  taskName: 'string?',
  workedTimeInMinutes: 'float?',
  workedHoursCost: 'float?',
  billableToOwnerWorkedTimeInMinutes: 'float?',
  nonBillableWorkedTimeInMinutes: 'float?',
  billableWorkedTimeInHours: 'float?',
  nonBillableWorkedTimeInHours: 'float?',
} as const;

export type WorkedHoursRow = RowOf<typeof hoursProperties>;

/** The hours worked for a project, by who worked them or by what was done. */
export const projectHours = (projectId: number, by: 'Employee' | 'Task'): ListModel<WorkedHoursRow> => ({
  baseUrl: `TimeTracking/Projects/${projectId}/WorkedHours${by}View`,
  filtersKey: 'project-workedhours-filters',
  permissionsKey: 'project-workedhours-permissions',
  schema: { name: 'ProjectHours', primaryKey: 'id', properties: hoursProperties },

  getFilterProperties() {
    const texts = strings.teamTime.project.workedhours.filters;
    return (['employeeName', 'taskName', 'billableType', 'billedStatus'] as const).map((key) =>
      filter(key, texts[key], 'LIST', null, null, true),
    );
  },
});
