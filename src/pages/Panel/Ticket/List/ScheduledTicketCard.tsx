import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/cards/Tag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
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
          <KeyValueRow isPlain title={ticketTexts.location} value={location || strings.common.NA} />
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
          <KeyValueRow title={texts.nextDateAndTime} value={item.nextDate && toDateTimeText(item.nextDate)} />
          <FactLine>
            <KeyValueRow isPlain title={texts.category} value={Ticket.category(item.category)} />
            <KeyValueRow isPlain isHtml title={texts.description} value={item.descriptionFirst100} />
          </FactLine>
          <KeyValueRow title={ticketTexts.ticketCreateOn} value={toDateDisplayFormat(item.createdOn)} />
          <KeyValueRow
            isPlain
            title={ticketTexts.messageType}
            value={getText(`tickets.messageType.${messageType}`)}
          />
          <KeyValueRow title={texts.startDateAndTime} value={toDateTimeText(item.startDate)} />
          <KeyValueRow
            isPlain
            title={texts.frequency}
            value={getText(`frequency.${frequency}`) ?? frequency}
          />
          {!!item.endDate && <KeyValueRow title={texts.endDate} value={toDateTimeText(item.endDate)} />}
          {item.ticketGenerated > 0 && (
            <KeyValueRow title={texts.ticketGenerated} value={item.ticketGenerated} />
          )}
        </>
      }
    />
  );
}
