import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { EntryRow } from './EntryRow';
import type { WaitingEntry } from './timeSlice';

/** The new entries with these values that still wait for the connection. */
export function useWaitingEntries(about: Partial<WaitingEntry>) {
  const waiting = useSelector(({ panel }: RootState) => panel.timeEntry.waiting);
  const values = Object.entries({ ...about, timeTrackingTimeEntryId: null });
  return waiting.filter((entry) =>
    values.every(([field, value]) => entry[field as keyof WaitingEntry] === value),
  );
}

/** They stand above those that the server knows. */
export const WaitingEntries = ({ entries }: { entries: WaitingEntry[] }) =>
  entries.map((entry, index) => (
    <View key={index} style={{ marginBottom: 1 }}>
      <EntryRow entry={entry} minutes={entry.minutes} isWaiting />
    </View>
  ));
