import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { Ticket } from './Ticket';

type Props = { category?: string | null; categoryId?: number | null };

/** A category with its picture, as a value of a card. */
export function TicketCategory({ category, categoryId }: Props) {
  return (
    <View style={{ flexDirection: 'row', gap: 10 }}>
      <View style={{ width: 20 }}>
        <Icon source={Ticket.iconForCategory(categoryId) ?? undefined} size={20} color={Colors.gunPowder} />
      </View>
      <Text style={{ flex: 1, lineHeight: 20, color: 'black' }}>{Ticket.category(category)}</Text>
    </View>
  );
}
