import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { formatDuration } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import type { Receipt } from './receipts';

export const rowStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 58,
  paddingHorizontal: 15,
} as const;

/** As in all that a message tells, a time without a zone is UTC. */
const timeSince = (date: Receipt['readDate']) =>
  formatDuration(dayjs.duration(dayjs().diff(dayjs.utc(date))));

/** Whether, and how long ago, somebody has read a message. */
export const ReceiptRow = ({ userName, isRead, readDate }: Receipt) => (
  <View
    style={[
      rowStyle,
      { marginHorizontal: 10, borderTopWidth: 1, borderColor: Colors.MONO_4, backgroundColor: 'white' },
    ]}
  >
    <Text style={{ flex: 1, color: Colors.MONO_2 }}>{userName}</Text>
    <Icon source={isRead ? 'eye-outline' : 'eye-off-outline'} size={16} color={Colors.MONO_2} />
    <Text style={{ marginLeft: 8, color: Colors.MONO_2 }}>
      {useNow(() => (isRead ? timeSince(readDate) : strings.messages.notSeenYet))}
    </Text>
  </View>
);
