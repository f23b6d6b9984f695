import { mapValues, pick } from 'es-toolkit';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { dayjs } from '#/core/dates';
import type { Edit } from '#/core/edit';
import { editOf } from '#/core/edit';
import { dateObjectToYYYYMMDDString, toDateDisplayFormat } from '#/core/formats';
import { generateId } from '#/core/generateId';
import type { ToBody } from '#/network/writes';
import type { TicketLink } from '../LinkedTicket';
import type { TimeEntryDetail, TimeEntryRequest } from '../TimeEntry';
import type { WaitingEntry } from '../timeSlice';
import type { WorkSpan } from '../workSpan';
import { newSpan, spanFields, spanOfEntry } from '../workSpan';

export type EntryTicket = TicketLink & {
  id?: number;
  locationBuildingId?: number | null;
  locationBuilding?: string | null;
  locationUnitId?: number | null;
  locationUnit?: string | null;
};

export interface EntryValues {
  span: WorkSpan;
  employeeId: number | null;
  projectId: number | null;
  taskId: number | null;
  /** Missing while the task's own counts. */
  billableType: string | null;
  buildingId: number | null;
  unitId: number | null;
  ticket: EntryTicket | null;
  tags: string[];
  notes: string;
}

/** What the page that opens the form knows of a new entry. */
export interface Opener {
  employeeId?: number;
  /** "YYYY-MM-DD" */
  day?: string;
  ticket?: EntryTicket;
}

/** A ticket brings its place along. */
export const linkTicket = (ticket: EntryTicket | null) =>
  ticket
    ? { ticket, buildingId: ticket.locationBuildingId ?? null, unitId: ticket.locationUnitId ?? null }
    : { ticket };

export const newValues = ({ employeeId, day, ticket }: Opener, userId: number | null): EntryValues => ({
  span: newSpan(dayjs(day), dayjs()),
  employeeId: employeeId ?? userId,
  projectId: null,
  taskId: null,
  billableType: null,
  buildingId: null,
  unitId: null,
  tags: [],
  notes: '',
  ...linkTicket(ticket ?? null),
});

export const valuesOf = (entry: TimeEntryDetail): EntryValues => ({
  span: spanOfEntry(entry, dayjs()),
  employeeId: entry.employeeId,
  projectId: entry.timeTrackingProjectId,
  taskId: entry.timeTrackingTaskId,
  billableType: entry.billableType || null,
  buildingId: entry.buildingId ?? null,
  unitId: entry.unitId ?? null,
  ticket: entry.issueId
    ? {
        id: entry.issueId,
        generatedId: entry.issueGeneratedId,
        category: entry.issueCategory,
        categoryId: entry.issueCategoryId,
        descriptionFirst100: entry.issueDescription,
      }
    : null,
  tags: entry.tags ?? [],
  notes: entry.notes ?? '',
});

/** The fields that a timer's start and an entry have in common; `values` are complete. */
export const workFields = (values: EntryValues) => ({
  employeeId: values.employeeId!,
  timeTrackingProjectId: values.projectId!,
  timeTrackingTaskId: values.taskId!,
  billableType: values.billableType!,
  issueId: values.ticket?.id ?? null,
  buildingId: values.buildingId,
  unitId: values.unitId,
  notes: values.notes,
});

export const toRequest = (values: EntryValues, entry?: TimeEntryDetail | null): TimeEntryRequest => ({
  timeTrackingTimeEntryId: entry?.timeTrackingTimeEntryId ?? null,
  timerId: generateId(),
  ...spanFields(values.span),
  ...(entry?.isSystemGenerated && { startTime: null, stopTime: null }),
  ...workFields(values),
  tags: values.tags,
});

export const updatedEntry: ToBody<TimeEntryDetail> = (newest, edit) =>
  edit(toRequest(valuesOf(newest), newest));

const workNames = ['projectName', 'taskName', 'buildingName', 'unitName', 'issueGeneratedId'] as const;

/** When somebody worked, and on what: each by its names in requests and in details. */
const together = [
  [
    ...['entryDate', 'startTime', 'stopTime', 'totalTimeInMinutes'],
    ...['timeEntryDateValue', 'timeEntryStartTime', 'timeEntryStopTime'],
  ],
  [
    ...['timeTrackingProjectId', 'timeTrackingTaskId', 'billableType', 'buildingId', 'unitId', 'issueId'],
    ...workNames,
  ],
];

/** What a request changes of an entry, and how the entry's details will tell it. */
export function changesOf(entry: TimeEntryDetail, request: TimeEntryRequest, shown: WaitingEntry) {
  const edit = editOf(toRequest(valuesOf(entry), entry), request, together);
  const { timerId, entryDate, startTime, stopTime, ...same } = edit.after as Partial<TimeEntryRequest>;
  const told = {
    ...same,
    ...('employeeId' in same && pick(shown, ['employeeName'])),
    ...('issueId' in same && pick(shown, workNames)),
    ...(entryDate && {
      timeEntryDateValue: mapValues(entry.timeEntryDateValue, (_, part) => entryDate[part]),
      timeEntryStartTime: startTime,
      timeEntryStopTime: stopTime,
    }),
  };
  const details: Edit = {
    before: mapValues(told, (_, field) => entry[field] ?? null),
    after: mapValues(told, (value) => value ?? null),
  };
  const day = toDateDisplayFormat(dateObjectToYYYYMMDDString(entry.timeEntryDateValue), 'LL');
  return {
    edit: { ...edit, together },
    details,
    about: [entry.employeeName, day].filter(Boolean).join(', '),
  };
}

type Choices = Record<'employees' | 'projects' | 'tasks' | 'buildings' | 'units', SelectOption[]>;

/** What shows of an entry while it waits for the connection. */
export function toShown(
  request: TimeEntryRequest,
  { span: { day, minutes }, ticket }: EntryValues,
  choices: Choices,
): WaitingEntry {
  const { timeTrackingTimeEntryId, employeeId, issueId, notes, billableType } = request;
  const nameIn = (list: SelectOption[], id: number | null) => list.find(({ value }) => value === id)?.name;
  return {
    timeTrackingTimeEntryId,
    employeeId,
    issueId,
    notes,
    billableType,
    employeeName: nameIn(choices.employees, employeeId),
    projectName: nameIn(choices.projects, request.timeTrackingProjectId),
    taskName: nameIn(choices.tasks, request.timeTrackingTaskId),
    buildingName: nameIn(choices.buildings, request.buildingId),
    unitName: nameIn(choices.units, request.unitId),
    issueGeneratedId: ticket?.generatedId,
    day,
    minutes,
  };
}
