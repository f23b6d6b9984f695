import { useRef } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Tag } from '#/components/cards/Tag';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateTimeText } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { getText, strings } from '#/core/texts/strings';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';
import { DescriptionBubble } from './DescriptionBubble';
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

const activityColors: Record<string, string> = { NewIssue: 'green', AwaitingReply: 'orange' };

const line = { flexDirection: 'row', alignItems: 'center', gap: 6 } as const;
const text = { lineHeight: 20, color: Colors.MONO_1 };
const faint = { lineHeight: 20, color: Colors.MONO_2 };
const picture = {
  width: 100,
  height: 100,
  borderRadius: 5,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** The card of a ticket. Three of them fit on a phone, so every line ends where the card does. */
export function TicketCard({
  ticket,
  isUnavailable,
  callBackHandler,
  onEditCallBack,
  swipeEnable = false,
  showBuildingImage = true,
}: Props) {
  const pressedAt = useRef(0);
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
        <View style={{ paddingVertical: 6, gap: 4, opacity: isUnavailable ? 0.5 : 1 }}>
          <View style={{ paddingHorizontal: 12, gap: 2 }}>
            <View style={line}>
              <Text numberOfLines={1} style={[text, { flex: 1, fontWeight: '600' }]}>
                {ticket.createdBy}
              </Text>
              {categoryIcon && <Icon source={categoryIcon} size={16} color={Colors.gunPowder} />}
              <Text numberOfLines={1} style={[faint, { flexShrink: 1 }]}>
                {Ticket.category(ticket.category)}
              </Text>
            </View>
            <DescriptionBubble text={ticket.descriptionFirst100} creatorType={ticket.creatorType} />
            <View style={line}>
              <Icon source="clock-outline" size={14} color={Colors.MONO_2} />
              <Text style={{ fontSize: 14, lineHeight: 16, color: Colors.MONO_2 }}>
                {toDateTimeText(ticket.createdOn)}
              </Text>
            </View>
          </View>

          <View style={[line, { paddingHorizontal: 12, backgroundColor: Colors.MONO_5 }]}>
            <Tag
              text={Ticket.status(status)}
              textColor={Ticket.statusTextColor(status)}
              backgroundColor={Ticket.statusBgColor(status)}
            />
            <Text numberOfLines={1} style={[text, { flex: 1 }]}>
              {Ticket.subStatus(ticket.subStatus)}
            </Text>
            <Text style={[text, { fontWeight: '600', color: Ticket.priorityTextColor(priority) }]}>
              {getText(`selectValues.ticketPriorities.${priority}`) ?? priority}
            </Text>
          </View>

          <View style={{ flexDirection: 'row', gap: 12, paddingHorizontal: 12 }}>
            {showBuildingImage && !!ticket.locationBuildingId && (
              <View style={picture}>
                {ticket.locationBuildingImagePreviewUrl ? (
                  <AuthFastImage source={{ uri: ticket.locationBuildingImagePreviewUrl }} style={picture} />
                ) : (
                  <Icon source="office-building" size={32} color={Colors.MONO_3} />
                )}
              </View>
            )}
            <View style={{ flex: 1, justifyContent: 'space-between', gap: 2 }}>
              {!!ticket.locationBuilding && (
                <Text numberOfLines={1} style={text}>
                  {ticket.locationBuilding}
                </Text>
              )}
              <View style={line}>
                <Icon source="map-marker-outline" size={18} color={Colors.governorBay} />
                <Text numberOfLines={1} style={[text, { flex: 1 }]}>
                  {location || strings.common.NA}
                </Text>
              </View>
              <View style={line}>
                <Icon
                  source={isForEmployees ? 'badge-account-outline' : 'account-multiple-outline'}
                  size={18}
                  color={Colors.MONO_2}
                />
                <Text numberOfLines={1} style={[text, { flex: 1 }]}>
                  {getText(`tickets.recipientType.${recipientType}`)}
                </Text>
              </View>
              <View style={line}>
                <Text style={[faint, { flexGrow: 1, flexShrink: 0, fontWeight: '700' }]}>
                  #{ticket.generatedId}
                </Text>
                <Tag
                  isSmall
                  text={Ticket.activity(activity)}
                  tagColor={activityColors[activity ?? ''] ?? 'blue'}
                  styles={{ flexShrink: 1 }}
                />
              </View>
            </View>
          </View>
        </View>
      </TouchableRipple>
    </SwipeToEdit>
  );
}
