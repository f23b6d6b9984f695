import type { DateObject, DateTimeObject } from '#/core/formats';

/** One time entry as its details and the running timer tell it. Employees go by the ids of their users. */
export interface TimeEntryDetail {
  timeTrackingTimeEntryId: number;
  timerGuid?: string | null;
  employeeId: number;
  employeeName?: string | null;
  timeTrackingProjectId: number;
  projectName?: string | null;
  timeTrackingTaskId: number;
  taskName?: string | null;
  buildingId?: number | null;
  buildingName?: string | null;
  unitId?: number | null;
  unitName?: string | null;
  notes?: string | null;
  tags?: string[] | null;
  /** Empty: the task's own counts. */
  billableType?: string | null;
  issueId?: number | null;
  issueGeneratedId?: string | null;
  issueCategory?: string | null;
  issueCategoryId?: number | null;
  issueDescription?: string | null;
  timeEntryDateValue: DateObject;
  /** Missing when the server made the entry. */
  timeEntryStartTime?: DateTimeObject | null;
  timeEntryStopTime?: DateTimeObject | null;
  totalTimeInMinutes?: number | null;
  isSystemGenerated?: boolean;
  isEditable?: boolean;
  hasOngoingTimer?: boolean;
  /** Holds the words "Approved", "Submitted" or "Billed". */
  timeTrackingTimeEntryStatus?: string | null;
}

/** What a new entry, or a change of one, sends. */
export interface TimeEntryRequest {
  timeTrackingTimeEntryId: number | null;
  timerId: string;
  entryDate: DateTimeObject;
  startTime: DateTimeObject | null;
  stopTime: DateTimeObject | null;
  totalTimeInMinutes: number;
  employeeId: number;
  timeTrackingProjectId: number;
  timeTrackingTaskId: number;
  billableType: string;
  issueId: number | null;
  buildingId: number | null;
  unitId: number | null;
  notes: string;
  tags: string[];
}

export type TimerStartRequest = Omit<
  TimeEntryRequest,
  | 'timeTrackingTimeEntryId'
  | 'timerId'
  | 'entryDate'
  | 'startTime'
  | 'stopTime'
  | 'totalTimeInMinutes'
  | 'tags'
> & { startTime: DateTimeObject; initialTotalTimeInMinutes: 0 };

/** The running entry that a stop is about. */
export interface RunningTimer {
  timeTrackingTimeEntryId: number;
  timerGuid?: string | null;
  employeeId?: number | null;
}
