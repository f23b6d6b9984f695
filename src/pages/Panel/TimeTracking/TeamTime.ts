import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

const times = {
  workedTimeInMinutes: 'int?',
  approvedWorkedTimeInMinutes: 'int?',
  pendingApprovalWorkedTimeInMinutes: 'int?',
  unSubmittedWorkedTimeInMinutes: 'int?',
  workedTimeInHours: 'float?',
  availableWorkHours: 'int?',
  timeEntryDate: 'date?',
  isEmployeeActive: 'bool?',
  jobTitle: 'string?',
  numberOfProjects: 'int?',
} as const;

const summary = {
  id: 'int',
  employeeName: 'string?',
  ...times,
  billableToOwnerWorkedTimeInMinutes: 'int?',
  nonBillableWorkedTimeInMinutes: 'int?',
  billableWorkedTimeInHours: 'float?',
  nonBillableWorkedTimeInHours: 'float?',
  building: 'string?',
  projectName: 'string?',
} as const;
export type TeamTimeRow = RowOf<typeof summary>;

const timesheet = {
  id: 'int',
  employeeName: 'string?',
  ...times,
  approvalStatus: 'string?',
  weekId: 'int',
  workedHoursSubList: 'WorkedHoursSubList[]',
} as const;
export type TimesheetRow = RowOf<typeof timesheet>;

/** One line for each employee in a team's week. */
export type TimesheetLine = Omit<TimesheetRow, 'id'> & { employeeId: number };

const filter = (key: string, name: string, type: 'LIST' | 'NUMBER_RANGE' = 'LIST') =>
  FilterProperty.state(key, name, type, null, null, type === 'LIST');

/** The hours of each employee in a week. */
export const TeamTime = {
  baseUrl: 'TimeTracking/TimeSheets/Team/Summary',
  filtersKey: 'time-summary-filters',
  permissionsKey: 'time-summary-permissions',
  searchParams: ['employeeName', 'building', 'projectName'],
  schema: { name: 'TeamTimeSummary', primaryKey: 'id', properties: summary },
  getFilterProperties() {
    const texts = strings.teamTime.timeTimeSummary.filters;
    return [
      filter('building', texts.building),
      filter('projectName', texts.project),
      filter('employeeName', texts.employee),
      filter('workedTimeInHours', texts.workedTimeInHours, 'NUMBER_RANGE'),
      filter('billableWorkedTimeInHours', texts.billableWorkedTimeInHours, 'NUMBER_RANGE'),
      filter('nonBillableWorkedTimeInHours', texts.nonBillableWorkedTimeInHours, 'NUMBER_RANGE'),
      filter('numberOfProjects', texts.projects, 'NUMBER_RANGE'),
    ];
  },
} satisfies ListModel<TeamTimeRow>;

/** Timesheets: a row for each week of the team, or for each employee. */
export const Timesheet = (view: 'DatesView' | 'EmployeeView') => {
  const key = view === 'DatesView' ? 'timesheet-dates-view' : 'timesheet-employee-view';
  return {
    baseUrl: `TimeTracking/TimeSheets/Team/${view}`,
    filtersKey: `${key}-filters`,
    permissionsKey: `${key}-permissions`,
    searchParams: ['employeeName'],
    schema: { name: `Timesheet${view}`, primaryKey: 'id', properties: timesheet },
    getFilterProperties() {
      const texts = strings.teamTime.timesheet.filters;
      return [filter('employeeName', texts.employee), filter('approvalStatus', texts.approvalStatus)];
    },
  } satisfies ListModel<TimesheetRow>;
};
