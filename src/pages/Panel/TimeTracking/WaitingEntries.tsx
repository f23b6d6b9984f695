import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { EntryRow } from './EntryRow';
import type { WaitingEntry } from './timeSlice';

/** What still waits for the connection stands above what the server knows. */
export const WaitingEntries = ({ entries }: { entries: WaitingEntry[] }) =>
  entries.map((entry, index) => (
    <View key={index} style={cardStyles.row}>
      <EntryRow entry={entry} minutes={entry.minutes} isWaiting />
    </View>
  ));
