import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** Stands in place of the message box once a ticket is over. */
export function TicketLock() {
  return (
    <View style={{ alignItems: 'center', gap: 6, padding: 15 }}>
      <Icon source="lock-outline" size={28} color={Colors.MONO_2} />
      <Text style={{ color: Colors.MONO_2, textAlign: 'center' }}>{strings.ticketChat.locked}</Text>
    </View>
  );
}
