import { useContext } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { cardStyles } from '#/components/cards/cardStyles';
import { factText, InRow } from '#/components/cards/Fact';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getText } from '#/core/texts/strings';

const delivered = ['check-all', Colors.green_2] as const;
const failed = ['alert-circle-outline', Colors.error] as const;

const icons: Record<string, readonly [string, string]> = {
  Completed: ['phone-check', Colors.green_2],
  Busy: ['phone-lock', Colors.orange_2],
  Cancelled: ['phone-cancel', Colors.MONO_2],
  NoAnswer: ['phone-missed', Colors.error],
  Delivered: delivered,
  Received: delivered,
  Failed: failed,
  Undelivered: failed,
};

/** Whether a call or text has reached us. Steps on the way there, "Ringing" for example, show nothing. */
export function CallStatusTag({ status }: { status: string }) {
  const isInRow = useContext(InRow);
  const [icon, color] = icons[status] ?? [];
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20 }}>
      {icon && <Icon source={icon} size={18} color={color} />}
      <Text style={isInRow ? factText : cardStyles.value}>{getText(`enums.callStatus.${status}`)}</Text>
    </View>
  );
}
