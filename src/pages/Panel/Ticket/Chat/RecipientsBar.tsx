import { TouchableOpacity, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import type { IssueMessage } from '../Issue';
import type { Receipt } from './receipts';

type Props = {
  message: IssueMessage;
  receipts: Receipt[];
  /** As wide as its place. */
  big?: boolean;
  onPress?: () => void;
};

/** How many of the message's readers have read it. */
export function RecipientsBar({ message, receipts, big, onPress }: Props) {
  const read = receipts.filter(({ isRead }) => isRead).length;
  const share = read && Math.max(10, (read * 100) / receipts.length);
  const height = big ? 12 : 8;
  const track = big ? Colors.MONO_4 : message.creatorType === 'Tenant' ? Colors.green_6 : 'white';

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${strings.ticketMessageDetail.title}: ${read}/${receipts.length}`}
      disabled={!onPress}
      onPress={onPress}
      hitSlop={12}
      style={{ paddingVertical: 6 }}
    >
      <View
        style={{
          overflow: 'hidden',
          width: big ? '100%' : 25,
          height,
          borderRadius: height / 2,
          backgroundColor: track,
        }}
      >
        <View
          style={{
            width: `${share}%`,
            height,
            backgroundColor: message.visibleForTenants ? Colors.mountainMeadow : Colors.shamrock,
          }}
        />
      </View>
    </TouchableOpacity>
  );
}
