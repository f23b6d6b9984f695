import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat, toDateTimeText } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { getText, strings } from '#/core/texts/strings';
import type { ScheduledTicketRow } from '../ScheduledTicket';
import { ScheduledTicket } from '../ScheduledTicket';
import { Ticket } from '../Ticket';

/** The card of a schedule. */
export function ScheduledTicketCard({ item, isUnavailable }: ListRowProps<ScheduledTicketRow>) {
  const { row: texts } = strings.scheduledTicket;
  const { row: ticketTexts } = strings.tickets;
  const { scheduledIssueStatus: status, messageType, frequency } = item;
  const location = SpaceModel.textForShortLocation(
    item.locationType,
    null,
    item.locationUnit,
    item.locationCommonArea,
    item.locationBuilding,
  );

  return (
    <ListItem
      title={item.scheduledIssueGeneratedId}
      isCard
      isUnavailable={isUnavailable}
      rightItem={
        <>
          <Text
            accessibilityLabel={`${ticketTexts.location} ${location || strings.common.NA}`}
            style={{
              maxWidth: '60%',
              fontSize: 13,
              lineHeight: 20,
              textAlign: 'right',
              color: Colors.label,
            }}
          >
            {location || strings.common.NA}
          </Text>
          <Tag
            label={texts.status}
            text={Ticket.status(status)}
            textColor={ScheduledTicket.statusTextColor(status)}
            backgroundColor={ScheduledTicket.statusBgColor(status)}
          />
        </>
      }
      rows={
        <>
          <FactLine>
            <KeyValueRow
              isBold
              valueColor={Colors.ceruleanBlue}
              title={texts.nextDateAndTime}
              value={item.nextDate && toDateTimeText(item.nextDate)}
            />
          </FactLine>
          <FactLine>
            <KeyValueRow isPlain title={texts.category} value={Ticket.category(item.category)} />
            <KeyValueRow isPlain isHtml title={texts.description} value={item.descriptionFirst100} />
          </FactLine>
          <FactLine>
            <KeyValueRow
              isPlain
              title={texts.frequency}
              value={getText(`frequency.${frequency}`) ?? frequency}
            />
            <KeyValueRow
              isPlain
              title={ticketTexts.messageType}
              value={getText(`tickets.messageType.${messageType}`)}
            />
            {item.ticketGenerated > 0 && (
              <KeyValueRow title={texts.ticketGenerated} value={item.ticketGenerated} />
            )}
          </FactLine>
          <FactLine>
            <KeyValueRow title={texts.startDateAndTime} value={toDateTimeText(item.startDate)} />
          </FactLine>
          {!!item.endDate && (
            <FactLine>
              <KeyValueRow title={texts.endDate} value={toDateTimeText(item.endDate)} />
            </FactLine>
          )}
          <KeyValueRow title={ticketTexts.ticketCreateOn} value={toDateDisplayFormat(item.createdOn)} />
        </>
      }
    />
  );
}
