import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { HtmlRenderer } from '#/components/cards/HtmlRenderer';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { RatingChoice } from '#/components/cards/RatingChoice';
import { Tag } from '#/components/cards/Tag';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Separator } from '#/components/theme/Separator';
import { Text } from '#/components/theme/Text';
import { numberToHhMm, toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { getText, strings } from '#/core/texts/strings';
import type { TicketRow } from '#/pages/Panel/Ticket/Ticket';
import { Ticket } from '#/pages/Panel/Ticket/Ticket';
import { Figure } from './Figure';

const activityColors: Record<string, string> = { NewIssue: 'green', AwaitingReply: 'orange' };
const line = { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 6 } as const;

/** A ticket with the time and money that went into it. */
export function ProjectTicketCard({ ticket }: { ticket: TicketRow }) {
  const texts = strings.tickets.row;
  const { status, priority, activity, rateScore, totalWorkedTimeInMinutes, expenseAmount } = ticket;
  const categoryIcon = Ticket.iconForCategory(ticket.categoryId);
  const location = SpaceModel.textForShortLocation(
    ticket.locationType ?? '',
    ticket.locationFloor,
    ticket.locationUnit,
    ticket.locationCommonArea,
    ticket.locationBuilding,
  );
  return (
    <ListItem
      isCard
      title={ticket.generatedId}
      rightItem={<Tag text={Ticket.activity(activity)} tagColor={activityColors[activity ?? ''] ?? 'blue'} />}
      rows={
        <>
          <View style={line}>
            <Tag
              text={Ticket.status(status)}
              textColor={Ticket.statusTextColor(status)}
              backgroundColor={Ticket.statusBgColor(status)}
            />
            <Text style={{ flex: 1 }}>{Ticket.subStatus(ticket.subStatus)}</Text>
            <Text style={{ color: Ticket.priorityTextColor(priority) }}>
              {getText(`selectValues.ticketPriorities.${priority}`) ?? priority}
            </Text>
          </View>
          <View style={line}>
            {categoryIcon && <Icon source={categoryIcon} size={20} color={Colors.gunPowder} />}
            <Text style={{ flex: 1 }}>{Ticket.category(ticket.category)}</Text>
          </View>
          <HtmlRenderer html={ticket.descriptionFirst100 ?? ''} />
          <Separator />
          <KeyValueRow title={texts.location} value={location || strings.common.NA} />
          <KeyValueRow title={texts.ticketCreateOn} value={toDateDisplayFormat(ticket.createdOn)} />
          <KeyValueRow
            title={texts.createdBy}
            value={ticket.isGeneratedBySystem ? texts.system : ticket.createdBy}
          />
        </>
      }
      bottomItem={
        <>
          {!!rateScore && (
            <View style={line}>
              <RatingChoice rateScore={rateScore} active touchable={false} height={30} width={30} />
              <Text>{getText(`ticketChat.rating.${ticket.rateScoreDisplay}`)}</Text>
            </View>
          )}
          {((totalWorkedTimeInMinutes ?? 0) > 0 || (expenseAmount ?? 0) > 0) && (
            <>
              <Separator />
              <View style={{ flexDirection: 'row' }}>
                <Figure title={texts.workedHours} value={numberToHhMm(totalWorkedTimeInMinutes ?? 0)} />
                <Figure title={texts.expenses} value={toCurrencyWithDollar(expenseAmount)} />
              </View>
            </>
          )}
        </>
      }
    />
  );
}
