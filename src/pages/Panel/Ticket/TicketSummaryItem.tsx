import { View } from 'react-native';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { TicketCategory } from './TicketCategory';

type Props = {
  ticket: {
    generatedId: string;
    category: string;
    categoryId?: number | null;
    /** HTML. */
    descriptionFirst100?: string | null;
  };
};

/** The ticket that another record belongs to, in a few lines. */
export function TicketSummaryItem({ ticket }: Props) {
  return (
    <View style={{ marginHorizontal: 15, marginVertical: 5 }}>
      <Text style={{ color: Colors.MONO_2 }}>{ticket.generatedId}</Text>
      <KeyValueRow viewValue={<TicketCategory {...ticket} />} />
      {!!ticket.descriptionFirst100 && (
        <KeyValueRow value={ticket.descriptionFirst100} isHtml valueColor={Colors.MONO_2} />
      )}
    </View>
  );
}
