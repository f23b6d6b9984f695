import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { FactLine, Facts, factText } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm, toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { getText, strings } from '#/core/texts/strings';
import { RatingChoice } from '#/pages/Panel/Ticket/RatingChoice';
import type { TicketRow } from '#/pages/Panel/Ticket/Ticket';
import { Ticket } from '#/pages/Panel/Ticket/Ticket';

const line = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

/** A ticket with the time and money that went into it. */
export function ProjectTicketCard({ ticket }: { ticket: TicketRow }) {
  const texts = strings.tickets.row;
  const { status, priority, activity, rateScore, totalWorkedTimeInMinutes, expenseAmount } = ticket;
  const category = Ticket.category(ticket.category);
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
      rightItem={<Tag text={Ticket.activity(activity)} tagColor={Ticket.activityTagColor(activity)} />}
      rows={
        <>
          <FactLine>
            <KeyValueRow
              viewValue={
                <Tag
                  text={Ticket.status(status)}
                  textColor={Ticket.statusTextColor(status)}
                  backgroundColor={Ticket.statusBgColor(status)}
                />
              }
            />
            <KeyValueRow value={Ticket.subStatus(ticket.subStatus)} />
            <KeyValueRow
              isAmount
              isBold
              value={Ticket.priority(priority)}
              valueColor={Ticket.priorityTextColor(priority)}
            />
          </FactLine>
          <FactLine>
            <KeyValueRow
              viewValue={
                !!category && (
                  <View style={line}>
                    {categoryIcon && <Icon source={categoryIcon} size={16} color={Colors.gunPowder} />}
                    <Text style={factText}>{category}</Text>
                  </View>
                )
              }
            />
            <KeyValueRow isHtml value={ticket.descriptionFirst100} />
          </FactLine>
          <KeyValueRow isPlain title={texts.location} value={location || strings.common.NA} />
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
              <RatingChoice rateScore={rateScore} active touchable={false} height={22} width={22} />
              <Text style={factText}>{getText(`ticketChat.rating.${ticket.rateScoreDisplay}`)}</Text>
            </View>
          )}
          {((totalWorkedTimeInMinutes ?? 0) > 0 || (expenseAmount ?? 0) > 0) && (
            <Facts>
              <FactLine>
                <KeyValueRow title={texts.workedHours} value={numberToHhMm(totalWorkedTimeInMinutes ?? 0)} />
                <KeyValueRow isAmount title={texts.expenses} value={toCurrencyWithDollar(expenseAmount)} />
              </FactLine>
            </Facts>
          )}
        </>
      }
    />
  );
}
