import { panelSlice } from '#/frame/panelSlice';
import type { ShownEntry } from './EntryRow';

/** They begin the keys under which entries, and stops of timers, wait in the offline queue. */
export const ENTRY_KEY = 'time-entry-';
export const STOP_KEY = 'stop-timer-';

/** An entry that was saved, or whose timer was stopped, without a connection. */
export interface WaitingEntry extends ShownEntry {
  /** Missing for a new one. */
  timeTrackingTimeEntryId: number | null;
  employeeId: number;
  issueId: number | null;
  issueGeneratedId?: string | null;
  unitName?: string | null;
  /** "YYYY-MM-DD" */
  day: string;
  minutes: number;
}

/** All time pages load again on `reload`. `waiting`: what has yet to reach the server, the latest at the end. */
export const timeEntries = panelSlice('timeEntry', {
  waiting: [] as WaitingEntry[],
});
