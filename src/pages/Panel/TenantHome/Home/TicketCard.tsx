import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { DotItem } from '#/components/labels/DotItem';
import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { readDate } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { useNow } from '#/frame/useNow';
import { TicketCategory } from '#/pages/Panel/Ticket/TicketCategory';
import { ticketVocabulary } from '#/pages/Panel/Ticket/ticketVocabulary';
import type { DashboardTicket } from '../TenantDashboard';

/** A recent ticket, and the way to its conversation. */
export function TicketCard({ ticket }: { ticket: DashboardTicket }) {
  const { primary } = useAppTheme().colors;
  const open = useTap(() => NavigationManager.panel.push('TicketsChat', { id: ticket.id }));
  const age = useNow(() => readDate(ticket.lastUpdated).fromNow());
  const createdAge = useNow(() => readDate(ticket.createdOn).fromNow());
  const { row } = strings.tickets;
  const isNew = ['NewIssue', 'AwaitingReply'].includes(ticket.activity ?? '');
  const activity = getText(`tickets.row.activities-${ticket.activity}`);
  const place = [
    ticket.locationBuilding,
    ticket.locationUnit && `${row['locationType-Apartment']} ${ticket.locationUnit}`,
    ticket.locationCommonArea,
    ticket.locationFloor && `${row.floor} ${ticket.locationFloor}`,
  ];
  return (
    <View style={[cardStyles.container, { padding: 20, gap: 8 }]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 }}>
        <Icon source="forum-outline" size={22} color={Colors.gunPowder} />
        <Text role="heading" style={{ flexGrow: 1, fontSize: 18, lineHeight: 23, fontWeight: '600' }}>
          {ticket.isPast ? strings.tenantDashboard.archivedTicket : strings.tenantDashboard.ticket}
        </Text>
        {!!activity && (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 5 }}>
            {isNew && <DotItem color={primary} />}
            <Text style={isNew && { color: primary }}>{activity}</Text>
            {!!ticket.lastUpdated && <Text style={{ color: Colors.label }}>{age}</Text>}
          </View>
        )}
      </View>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Tag
          text={ticketVocabulary.status(ticket.status)}
          textColor={ticketVocabulary.statusTextColor(ticket.status)}
          backgroundColor={ticketVocabulary.statusBgColor(ticket.status)}
        />
        <Text style={{ flex: 1 }}>{ticketVocabulary.subStatus(ticket.subStatus)}</Text>
      </View>
      <TicketCategory category={ticket.category ?? ''} categoryId={ticket.categoryId} />
      <Text style={{ color: Colors.label }}>
        {`${row.createdOn} ${toDateDisplayFormat(ticket.createdOn)}`}
        {!!ticket.createdOn && ` (${createdAge})`}
        {!!ticket.createdBy && `\n${strings.common.by} ${ticket.createdBy}`}
      </Text>
      <Text style={{ color: Colors.label }}>{place.filter(Boolean).join(' · ')}</Text>
      <OutlineButton
        title={ticket.isPast ? row.viewDetails : row.openChat}
        titleColor={Colors.mountainMeadowOne}
        borderColor={Colors.mountainMeadowOne}
        onPress={open}
      />
    </View>
  );
}
