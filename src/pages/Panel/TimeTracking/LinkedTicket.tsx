import { TouchableOpacity, View } from 'react-native';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { TicketCategory } from '#/pages/Panel/Ticket/TicketCategory';

/** What is shown of a ticket; callers keep more in it. */
export interface TicketLink {
  generatedId?: string | null;
  category?: string | null;
  categoryId?: number | null;
  /** HTML. */
  descriptionFirst100?: string | null;
}

type Props<Ticket> = { ticket: Ticket; onChange?: (ticket: Ticket) => void; isChangeDisabled?: boolean };

/** The ticket that a form is about, with a way to choose another one. */
export function LinkedTicket<Ticket extends TicketLink>({
  ticket,
  onChange,
  isChangeDisabled,
}: Props<Ticket>) {
  return (
    <View style={{ marginBottom: 15 }}>
      <Text style={{ color: Colors.MONO_2 }}>{strings.teamTime.rawEntries.linkedTicket}</Text>
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
        <Text style={{ fontWeight: '600' }}>{ticket.generatedId}</Text>
        {!isChangeDisabled && (
          <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={() => onChange?.(ticket)}>
            <Text style={{ color: Colors.governorBay }}>{strings.common.Change}</Text>
          </TouchableOpacity>
        )}
      </View>
      <KeyValueRow viewValue={<TicketCategory category={ticket.category} categoryId={ticket.categoryId} />} />
      {!!ticket.descriptionFirst100 && (
        <KeyValueRow value={ticket.descriptionFirst100} isHtml valueColor={Colors.MONO_2} />
      )}
    </View>
  );
}
