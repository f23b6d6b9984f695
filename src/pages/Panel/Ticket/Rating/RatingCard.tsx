import { useRecyclingState } from '@shopify/flash-list';
import { TouchableOpacity, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Facts, factText, InRow } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { userPageOf } from '../People/userPage';
import { RatingChoice } from '../RatingChoice';
import { Ticket } from '../Ticket';
import type { TicketRatingRow } from '../TicketRating';
import { RatingComment } from './RatingComment';

const line = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

/** The card of a rating. */
export function RatingCard({ item, isUnavailable }: ListRowProps<TicketRatingRow>) {
  const loader = useLoader();
  const tickets = new DataService(Ticket('OPEN'), loader);
  // A list draws another rating in the same card, which starts closed.
  const [isOpen, setIsOpen] = useRecyclingState(false, [item.id]);
  const { row: texts } = strings.tickets;
  const { status, rateOccupantId: id, rateOccupantName: name } = item;
  const openTenant = id ? userPageOf({ id, name: name ?? '', userType: 'Tenant' }, loader) : undefined;
  const pressTenant = useTap(() => openTenant?.());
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
        cardStyles.row,
        { paddingHorizontal: 12, paddingVertical: 8, opacity: isUnavailable ? 0.5 : 1 },
      ]}
    >
      <View style={line}>
        <RatingChoice rateScore={item.rateScore} active touchable={false} height={24} width={24} />
        <TouchableOpacity
          accessibilityRole={openTenant && 'link'}
          disabled={!openTenant}
          onPress={pressTenant}
          style={{ flex: 1, minHeight: 44, justifyContent: 'center', marginVertical: -8 }}
        >
          <Text
            numberOfLines={1}
            style={{ fontWeight: '600', color: openTenant ? Colors.governorBay : Colors.gunPowder }}
          >
            {name}
          </Text>
        </TouchableOpacity>
        <Text style={{ fontSize: 14, color: Colors.label }}>{toDateDisplayFormat(item.rateDate)}</Text>
      </View>
      <RatingComment key={item.id}>{item.rateComments}</RatingComment>

      <InRow value="cut">
        <View style={[line, { marginVertical: -6 }]}>
          <TouchableOpacity
            accessibilityRole="link"
            onPress={() => tickets.navigateToDetails({ id: item.issueId }, true)}
            style={{ minHeight: 44, justifyContent: 'center' }}
          >
            <Text style={{ fontWeight: '600', color: Colors.governorBay }}>{item.generatedId}</Text>
          </TouchableOpacity>
          <Tag
            text={Ticket.status(status)}
            textColor={Ticket.statusTextColor(status)}
            backgroundColor={Ticket.statusBgColor(status)}
          />
          <Text numberOfLines={1} style={[factText, { flex: 1 }]}>
            {Ticket.subStatus(item.subStatus)}
          </Text>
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
        <Facts>
          <KeyValueRow value={Ticket.category(item.category)} />
          <KeyValueRow isHtml value={item.descriptionFirst100} />
          {isOpen && (
            <>
              <KeyValueRow title={texts.location} value={location || strings.common.NA} />
              <KeyValueRow title={texts.ticketCreateOn} value={toDateDisplayFormat(item.createdOn)} />
              <KeyValueRow title={texts.createdBy} value={item.createdBy} />
            </>
          )}
        </Facts>
      </InRow>
    </View>
  );
}
