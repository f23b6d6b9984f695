import { panelSlice } from '#/frame/panelSlice';
import type { ShownEntry } from './EntryRow';

/** Begins the keys under which entries wait in the offline queue. */
export const ENTRY_KEY = 'time-entry-';

/** An entry, or a change of one, that was saved without a connection. */
export interface WaitingEntry extends ShownEntry {
  /** Missing for a new one. */
  timeTrackingTimeEntryId: number | null;
  employeeId: number;
  issueId: number | null;
  /** "YYYY-MM-DD" */
  day: string;
  minutes: number;
}

/**
 * All time pages load again on `reload`. `stoppedTimer`: the entry whose stop still waits for the connection.
 * `waiting`: what was saved meanwhile.
 */
export const timeEntries = panelSlice('timeEntry', {
  stoppedTimer: null as number | null,
  waiting: [] as WaitingEntry[],
});
