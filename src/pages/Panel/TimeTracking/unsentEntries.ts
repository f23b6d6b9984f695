import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import type { Dayjs } from '#/core/dates';
import { dayjs } from '#/core/dates';
import type { ShownEntry } from './EntryRow';
import type { RunningTimer } from './TimeEntry';
import type { WaitingEntry } from './timeSlice';
import { toDay } from './weeks';
import { minutesSince } from './workSpan';

type Timer = RunningTimer & Omit<ShownEntry, 'timeEntryStartTime'> & { issueId?: number | null };

/** What shows of a timer that is stopped now, until the server knows. */
export const stoppedNow = (entry: Timer, start: Dayjs): WaitingEntry => ({
  timeTrackingTimeEntryId: entry.timeTrackingTimeEntryId,
  employeeId: entry.employeeId!,
  issueId: entry.issueId ?? null,
  employeeName: entry.employeeName,
  projectName: entry.projectName,
  taskName: entry.taskName,
  buildingName: entry.buildingName,
  notes: entry.notes,
  billableType: entry.billableType,
  day: toDay(start),
  minutes: Math.max(0, minutesSince(start, dayjs())),
});

/** The entries with these values that still wait for the connection. */
export function useWaitingEntries(about: Partial<WaitingEntry>) {
  const waiting = useSelector(({ panel }: RootState) => panel.timeEntry.waiting);
  return waiting.filter((entry) =>
    Object.entries(about).every(([field, value]) => entry[field as keyof WaitingEntry] === value),
  );
}
