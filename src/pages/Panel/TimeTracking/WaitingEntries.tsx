import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { EntryRow } from './EntryRow';
import type { WaitingEntry } from './timeSlice';

/** The new entries of a day ("YYYY-MM-DD") that still wait for the connection: of one employee, or of everybody. */
export function useWaitingEntries(day: string, employeeId?: number) {
  const waiting = useSelector(({ panel }: RootState) => panel.timeEntry.waiting);
  return waiting.filter(
    (entry) =>
      !entry.timeTrackingTimeEntryId && entry.day === day && (!employeeId || entry.employeeId === employeeId),
  );
}

/** They stand above those that the server knows. */
export const WaitingEntries = ({ entries }: { entries: WaitingEntry[] }) =>
  entries.map((entry, index) => (
    <View key={index} style={{ marginBottom: 1 }}>
      <EntryRow entry={entry} minutes={entry.minutes} isWaiting />
    </View>
  ));
