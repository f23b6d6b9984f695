import { View } from 'react-native';
import { Divider, Icon, TouchableRipple } from 'react-native-paper';
import { HtmlText } from '#/components/richText/HtmlText';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { SpaceModel } from '#/core/records/SpaceModel';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';
import { TicketCategory } from '../TicketCategory';

type Props = { ticket: TicketRow; isSelected: boolean; onSelect: () => void };

/** A ticket that can be chosen. */
export function TicketPickerItem({ ticket, isSelected, onSelect }: Props) {
  const { priority, generatedId, category, categoryId, descriptionFirst100 } = ticket;
  const { locationType, locationFloor, locationUnit, locationCommonArea, locationBuilding } = ticket;
  const place = SpaceModel.textForShortLocation(
    locationType ?? '',
    locationFloor,
    locationUnit,
    locationCommonArea,
    locationBuilding,
  );

  return (
    <>
      <TouchableRipple
        role="radio"
        aria-checked={isSelected}
        onPress={onSelect}
        style={{ backgroundColor: isSelected ? Colors.green_6 : 'white' }}
      >
        <View style={{ flexDirection: 'row', padding: 10 }}>
          <View style={{ width: 30, justifyContent: 'center' }}>
            {isSelected && <Icon source="check" size={20} color={Colors.green_3} />}
          </View>
          <View style={{ flex: 1, gap: 5 }}>
            <Text style={{ color: Ticket.priorityTextColor(priority) }}>
              {Ticket.priority(priority)}
              <Text style={{ color: Colors.gunPowder }}> #{generatedId}</Text>
            </Text>
            <Text>{place || 'N/A'}</Text>
            <TicketCategory category={category} categoryId={categoryId} />
            <HtmlText color={Colors.MONO_2}>{descriptionFirst100}</HtmlText>
          </View>
        </View>
      </TouchableRipple>
      <Divider />
    </>
  );
}
