import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { InRow } from '#/components/cards/Fact';
import { Tag } from '#/components/labels/Tag';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateTimeText } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { decodeHTMLEntities, htmltoPlainText } from '#/core/text';
import { getText, strings } from '#/core/texts/strings';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';
import { SwipeToEdit } from './SwipeToEdit';

type Props = {
  ticket: TicketRow;
  /** Offline, without details to open. */
  isUnavailable?: boolean;
  /** Without it the card takes no taps. */
  callBackHandler?: (ticket: TicketRow) => void;
  onEditCallBack?: (ticket: TicketRow) => void;
  swipeEnable?: boolean;
  showBuildingImage?: boolean;
};

const text = { fontSize: 15, lineHeight: 20, color: Colors.gunPowder };
const faint = { fontSize: 13, lineHeight: 18, color: Colors.label };
const picture = {
  width: 42,
  height: 42,
  borderRadius: 4,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** The card of a ticket. Four of them fit on a phone below the figures, so every line ends where the card does. */
export function TicketCard({
  ticket,
  isUnavailable,
  callBackHandler,
  onEditCallBack,
  swipeEnable = false,
  showBuildingImage = true,
}: Props) {
  const pressedAt = useRef(0);
  // Larger letters go on below instead.
  const isLarge = useWindowDimensions().fontScale > 1;
  const line = {
    flexDirection: 'row',
    flexWrap: isLarge ? 'wrap' : 'nowrap',
    alignItems: 'center',
    columnGap: 6,
  } as const;
  const { status, priority, categoryId, recipientType, activity } = ticket;
  const categoryIcon = Ticket.iconForCategory(categoryId);
  const isForEmployees = recipientType === 'EmployeeRecipients';
  const location = SpaceModel.textForShortLocation(
    ticket.locationType ?? '',
    ticket.locationFloor,
    ticket.locationUnit,
    ticket.locationCommonArea,
    null,
  );

  return (
    <InRow value="cut">
      <SwipeToEdit enabled={swipeEnable} itemId={ticket.id} onEdit={() => onEditCallBack?.(ticket)}>
        <TouchableRipple
          // In a browser another role is another element: pictures would vanish with the connection.
          role={callBackHandler ? 'button' : undefined}
          disabled={!callBackHandler || isUnavailable}
          onPressIn={({ nativeEvent }) => {
            pressedAt.current = nativeEvent.pageX;
          }}
          onPress={({ nativeEvent }) => {
            // A mouse that swipes a card has clicked on it too.
            const isSwipe = Math.abs(nativeEvent.pageX - pressedAt.current) > 10;
            if (!isSwipe) callBackHandler?.(ticket);
          }}
          style={{ borderRadius: 5, backgroundColor: 'white' }}
        >
          <View
            style={{ paddingHorizontal: 12, paddingVertical: 4, gap: 2, opacity: isUnavailable ? 0.5 : 1 }}
          >
            <View style={{ flexDirection: 'row', gap: 8 }}>
              {showBuildingImage && !!ticket.locationBuildingId && (
                <View style={picture}>
                  {ticket.locationBuildingImagePreviewUrl ? (
                    <AuthFastImage source={{ uri: ticket.locationBuildingImagePreviewUrl }} style={picture} />
                  ) : (
                    <Icon source="office-building" size={24} color={Colors.MONO_3} />
                  )}
                </View>
              )}
              <View style={{ flex: 1, gap: 2 }}>
                <View style={line}>
                  <Text numberOfLines={1} style={[text, { flex: 1, fontSize: 16, fontWeight: '600' }]}>
                    {ticket.createdBy}
                  </Text>
                  {categoryIcon && <Icon source={categoryIcon} size={16} color={Colors.gunPowder} />}
                  <Text numberOfLines={1} style={[faint, { flexShrink: 1 }]}>
                    {Ticket.category(ticket.category)}
                  </Text>
                </View>
                <Text
                  numberOfLines={1}
                  style={[
                    text,
                    {
                      borderRadius: 4,
                      paddingHorizontal: 6,
                      backgroundColor: ticket.creatorType === 'Manager' ? Colors.blue_6 : Colors.green_6,
                    },
                  ]}
                >
                  {htmltoPlainText(decodeHTMLEntities(ticket.descriptionFirst100 ?? '')).trim()}
                </Text>
              </View>
            </View>
            <View style={line}>
              <Tag
                text={Ticket.status(status)}
                textColor={Ticket.statusTextColor(status)}
                backgroundColor={Ticket.statusBgColor(status)}
              />
              <Text
                numberOfLines={1}
                style={[text, { flexGrow: 1, flexShrink: 1, flexBasis: isLarge ? 'auto' : 0 }]}
              >
                {Ticket.subStatus(ticket.subStatus)}
              </Text>
              <Tag text={Ticket.activity(activity)} tagColor={Ticket.activityTagColor(activity)} />
            </View>
            <View style={line}>
              {/* Where the line is too short, the building gives way: people look for the unit. */}
              <Text numberOfLines={1} style={[text, { flexShrink: 1 }]}>
                {ticket.locationBuilding}
              </Text>
              <Icon source="map-marker-outline" size={16} color={Colors.governorBay} />
              <Text numberOfLines={1} style={[text, { flexShrink: 0, maxWidth: '65%' }]}>
                {location || strings.common.NA}
              </Text>
              <Text
                style={[
                  text,
                  { marginLeft: 'auto', fontWeight: '600', color: Ticket.priorityTextColor(priority) },
                ]}
              >
                {Ticket.priority(priority)}
              </Text>
            </View>
            <View style={line}>
              <Text style={[faint, { fontWeight: '700' }]}>#{ticket.generatedId}</Text>
              <Icon
                source={isForEmployees ? 'badge-account-outline' : 'account-multiple-outline'}
                size={16}
                color={Colors.label}
              />
              <Text numberOfLines={1} style={[faint, { flex: 1 }]}>
                {getText(`tickets.recipientType.${recipientType}`)}
              </Text>
              <Text style={faint}>{toDateTimeText(ticket.createdOn)}</Text>
            </View>
          </View>
        </TouchableRipple>
      </SwipeToEdit>
    </InRow>
  );
}
