import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/cards/Tag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Separator } from '#/components/theme/Separator';
import { toDateDisplayFormat, toDateTimeText } from '#/core/formats';
import { SpaceModel } from '#/core/records/SpaceModel';
import { getText, strings } from '#/core/texts/strings';
import type { ScheduledTicketRow } from '../ScheduledTicket';
import { ScheduledTicket } from '../ScheduledTicket';
import { Ticket } from '../Ticket';
import { TicketCategory } from '../TicketCategory';

const line = <Separator styles={{ marginVertical: 10 }} />;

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
      rows={
        <>
          {!!item.nextDate && (
            <>
              {line}
              <KeyValueRow title={texts.nextDateAndTime} value={toDateTimeText(item.nextDate)} />
              {line}
            </>
          )}
          <KeyValueRow title={ticketTexts.location} value={location || strings.common.NA} />
          <KeyValueRow
            title={texts.status}
            viewValue={
              <Tag
                text={Ticket.status(status)}
                textColor={ScheduledTicket.statusTextColor(status)}
                backgroundColor={ScheduledTicket.statusBgColor(status)}
              />
            }
          />
          <KeyValueRow title={texts.category} viewValue={<TicketCategory {...item} />} />
          <KeyValueRow title={texts.description} value={item.descriptionFirst100} isHtml />
          <KeyValueRow title={ticketTexts.ticketCreateOn} value={toDateDisplayFormat(item.createdOn)} />
          <KeyValueRow
            title={ticketTexts.messageType}
            value={getText(`tickets.messageType.${messageType}`)}
          />
          {line}
          <KeyValueRow title={texts.startDateAndTime} value={toDateTimeText(item.startDate)} />
          <KeyValueRow title={texts.frequency} value={getText(`frequency.${frequency}`) ?? frequency} />
          {!!item.endDate && <KeyValueRow title={texts.endDate} value={toDateTimeText(item.endDate)} />}
          {item.ticketGenerated > 0 && (
            <KeyValueRow title={texts.ticketGenerated} value={item.ticketGenerated} />
          )}
        </>
      }
    />
  );
}
