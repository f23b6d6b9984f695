import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  timeEntryDate: 'date',
  timerStatus: 'string?',
  employeeName: 'string?',
  projectName: 'string?',
  buildingName: 'string?',
  unitName: 'string?',
  issueGeneratedId: 'string?',
  timeEntryStartTime: 'date?',
  timeEntryStopTime: 'date?',
  totalTimeInHours: 'float?',
  billableType: 'string?',
  invoiceBillNumber: 'string?',
  notes: 'string?',
  approvalStatus: 'string?',
  taskName: 'string?',
  totalTimeInMinutes: 'int?',
  issueCategoryName: 'string?',
  issueDescription: 'string?',
  isProjectManager: 'bool?',
  isBilled: 'bool?',
  hasOngoingTimer: 'bool',
  timerGuid: 'string?',
  timeTrackingTimeEntryId: 'int?',
  issueId: 'int?',
  issueCategory: 'string?',
  buildingId: 'int?',
  unitId: 'int?',
  billedPrice: 'float?',
  employeeId: 'int?',
  hasBeenChangedAfterCreation: 'bool',
  isCreatedByTimer: 'bool',
} as const;

export type TimeRawEntryRow = RowOf<typeof properties>;

/** The working hours that employees have entered. */
export const TimeRawEntry = {
  baseUrl: 'TimeTracking/TimeEntries',
  filtersKey: 'rawentry-view-filters',
  permissionsKey: 'rawentry-view-permissions',
  searchParams: ['employeeName', 'buildingName', 'projectName'],
  listParams: { isShowCancelledItem: true },
  schema: { name: 'TimeRawEntry', primaryKey: 'id', properties },

  getFilterProperties() {
    const texts = strings.teamTime.rawEntries.filters;
    const list = (key: string, name: string, isStick = false) =>
      FilterProperty.state(key, name, 'LIST', null, null, isStick);
    return [
      FilterProperty.state('isShowCancelled', texts.hideUnsubmitted, 'BOOL'),
      list('employeeName', texts.employee, true),
      list('buildingName', texts.building, true),
      list('projectName', texts.project, true),
      list('taskName', texts.taskName, true),
      list('invoiceBillNumber', texts.billNumber),
      list('issueGeneratedId', texts.relatedTicket),
    ];
  },
} satisfies ListModel<TimeRawEntryRow>;
