import { useRecyclingState } from '@shopify/flash-list';
import { TouchableOpacity, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { cardStyles } from '#/components/cards/cardStyles';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { RatingChoice } from '#/components/cards/RatingChoice';
import { Tag } from '#/components/cards/Tag';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Separator } from '#/components/theme/Separator';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { Ticket } from '../Ticket';
import { TicketCategory } from '../TicketCategory';
import type { TicketRatingRow } from '../TicketRating';
import { RatingComment } from './RatingComment';

const line = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

/** The card of a rating. */
export function RatingCard({ item, isUnavailable }: ListRowProps<TicketRatingRow>) {
  const tickets = new DataService(Ticket('OPEN'), useLoader());
  // A list draws another rating in the same card, which starts closed.
  const [isOpen, setIsOpen] = useRecyclingState(false, [item.id]);
  const { row: texts } = strings.tickets;
  const { status } = item;
  const location = SpaceModel.textForShortLocation(
    item.locationType ?? '',
    item.locationFloor,
    item.locationUnit,
    item.locationCommonArea,
    item.locationBuilding,
  );

  return (
    <View
      style={[
        cardStyles.container,
        cardStyles.body,
        { marginTop: 0, paddingRight: 20, opacity: isUnavailable ? 0.5 : 1 },
      ]}
    >
      <Text style={{ color: Colors.MONO_2 }}>{toDateDisplayFormat(item.rateDate)}</Text>
      <View style={[line, { marginVertical: 8 }]}>
        <RatingChoice rateScore={item.rateScore} active touchable={false} height={30} width={30} />
        <Text style={{ flex: 1, fontSize: 18, color: Colors.MONO_1 }}>{item.rateOccupantName}</Text>
      </View>
      <RatingComment key={item.id}>{item.rateComments}</RatingComment>
      <Separator styles={{ marginVertical: 15 }} />

      <View style={line}>
        <TouchableOpacity
          role="link"
          onPress={() => tickets.navigateToDetails({ id: item.issueId }, true)}
          style={{ flex: 1 }}
        >
          <Text style={{ fontSize: 18, color: Colors.governorBay }}>{item.generatedId}</Text>
        </TouchableOpacity>
        <IconButton
          icon={isOpen ? 'chevron-up' : 'chevron-down'}
          size={26}
          iconColor={Colors.MONO_2}
          accessibilityLabel={strings.common.Details}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={{ margin: 0 }}
        />
      </View>
      <KeyValueRow
        viewValue={
          <View style={line}>
            <Tag
              text={Ticket.status(status)}
              textColor={Ticket.statusTextColor(status)}
              backgroundColor={Ticket.statusBgColor(status)}
            />
            <Text style={{ flex: 1, color: Colors.MONO_1 }}>{Ticket.subStatus(item.subStatus)}</Text>
          </View>
        }
      />
      <KeyValueRow viewValue={<TicketCategory {...item} />} />
      <KeyValueRow value={item.descriptionFirst100} isHtml valueColor={Colors.label} />

      {isOpen && (
        <>
          <Separator />
          <KeyValueRow title={texts.location} value={location || strings.common.NA} />
          <KeyValueRow title={texts.ticketCreateOn} value={toDateDisplayFormat(item.createdOn)} />
          <KeyValueRow title={texts.createdBy} value={item.createdBy} />
        </>
      )}
    </View>
  );
}
