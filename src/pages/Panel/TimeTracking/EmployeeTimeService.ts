import { dayjs } from '#/core/dates';
import type { DateTimeObject } from '#/core/formats';
import { momentToDateTimeObject, stringToDateObject } from '#/core/formats';
import { FileContent } from '#/core/records/FileContent';
import { strings } from '#/core/texts/strings';
import { dispatch } from '#/frame/dispatch';
import { endpoints } from '#/network/apiEndpoints';
import { RequestError } from '#/network/errors';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import { actionQueue } from '#/network/offlineQueue';
import { ENTRY_KEY, STOP_KEY, timeEntries } from './timeSlice';

/** The entry of a day, as the list of that day shows it. */
export interface DayEntry {
  timeTrackingTimeEntryId: number;
  timerGuid?: string | null;
  hasOngoingTimer?: boolean;
  isEditable?: boolean;
  isBilled?: boolean;
  totalWorkedTimeInMinutes?: number | null;
  timeEntryStartTime?: string | null;
  approvalStatus?: string | null;
  timerStatus?: string | null;
  projectName?: string | null;
  taskName?: string | null;
  buildingName?: string | null;
  notes?: string | null;
  billableType?: string | null;
  approvedByUserName?: string | null;
  approvedTime?: string | null;
  invoiceBillNumber?: string | null;
  billingDate?: string | null;
}

export interface DaySummary {
  dateOfDay: DateTimeObject;
  totalWorkedTimeInMinutes?: number;
  totalWorkedTimeInHours?: number;
  detailDayViewDailyEntriesList?: DayEntry[];
}

export interface WeekRow
  extends Pick<DayEntry, 'projectName' | 'taskName' | 'buildingName' | 'billableType'> {
  dailyItemList: { dateOfDay: DateTimeObject; totalWorkedTimeInMinutes: number }[];
}

export interface WeekReply {
  data: {
    employeeId?: number;
    weeklyTimeSheetStatus?: string | null;
    dailySummaryInfoList?: DaySummary[];
    detailWeekViewList?: WeekRow[];
    isAllowEmployeeRevokeTimeTrackingEntry?: boolean;
  };
  permissions?: { isEnableTimeTrackingApprovalProcess?: boolean };
}

const { timeTracking } = endpoints;

/** The week of an employee whose first day ("YYYY-MM-DD") this is. */
const weekBody = (employeeId: number, firstDay: string) => ({
  employeeId,
  weekStartDate: stringToDateObject(firstDay),
  weekEndDate: stringToDateObject(dayjs(firstDay).add(6, 'day').endOf('day')),
});

const views = {
  day: timeTracking.getEmployeeTimeDetailDayView,
  week: timeTracking.getEmployeeTimeDetailWeekView,
};

const approvals = {
  submit: timeTracking.submitWeekData,
  unsubmit: timeTracking.unsubmitWeekData,
  approve: timeTracking.approveWeekTimeEntries,
  cancelApproval: timeTracking.unapproveWeekTimeEntries,
};
export type Approval = keyof typeof approvals;

export interface TimesheetParts {
  displaySummaryPage: boolean;
  displayTaskTable: boolean;
  displayWeekGrid: boolean;
  displayEmployeeRawTimeEntries: boolean;
  includeEmployeeCost: boolean;
  includeBilledHours: boolean;
  includeBilledAmount: boolean;
  includeUnsubmittedHours: boolean;
}

/** Whether hours wait for the connection: a week handed in before them would be approved without them. */
const hasWaitingTime = async () =>
  (await Promise.all([ENTRY_KEY, STOP_KEY].map(actionQueue.getActions))).some((waiting) => waiting.length);

export const EmployeeTimeService = {
  /** A week by its days' entries, or by its rows. A copy stays on the device. */
  fetchWeek: (view: keyof typeof views, employeeId: number, firstDay: string) =>
    NetworkService.getResource<WeekReply>({
      save: true,
      storageKey: `EMPLOYEE_TIME_${view}_${employeeId}_${firstDay}`,
      endpoint: views[view](employeeId),
      method: 'POST',
      bodyParams: { ...weekBody(employeeId, firstDay), storeKey: '' },
      toState(reply) {
        if (!reply) throw new RequestError(strings.errors.checkInternetConnection);
        return reply;
      },
    }),

  async changeApproval(approval: Approval, employeeId: number, firstDay: string) {
    if (approval === 'submit' && (await hasWaitingTime()))
      throw new Error(strings.timeEntryApproveResults.hoursWaiting);
    const data = weekBody(employeeId, firstDay);
    await new NetworkRequest(approvals[approval](employeeId)).prepare({ method: 'POST', data }).execute();
    dispatch(timeEntries.actions.reload());
  },

  async exportWeek(
    employeeId: number,
    firstDay: string,
    fileType: 'PDF' | 'CSV' | 'Excel',
    parts: TimesheetParts,
  ) {
    const weekFilter = {
      employeeId,
      weekStartDate: momentToDateTimeObject(firstDay, true),
      weekEndDate: momentToDateTimeObject(dayjs(firstDay).add(6, 'day'), true),
    };
    const endpoint = {
      PDF: timeTracking.exportEmployeeTimeSheetPDF,
      CSV: timeTracking.exportWeekDetailCsv(employeeId),
      Excel: timeTracking.exportWeekDetailExcel(employeeId),
    }[fileType];
    const data =
      fileType === 'PDF'
        ? { weekFilter, fileType, isGroupByEmployee: false, ...parts, employeeId }
        : weekFilter;
    return FileContent.fromJson(
      await new NetworkRequest(endpoint).prepare({ method: 'POST', data }).execute(),
    );
  },
};
