import { useSelector } from 'react-redux';
import { FactBlock } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { readDate } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { useNow } from '#/frame/useNow';
import { userSelectors } from '#/frame/user';
import { TenantRatingMessage } from '../Rating/TenantRatingMessage';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';

type Props = ListRowProps<TicketRow> & { canRate: boolean };

/** The card of a tenant's ticket. */
export function TenantTicketCard({ item: ticket, isUnavailable, canRate }: Props) {
  const service = new DataService(Ticket('FOR_TENANT'), useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { displayDetail } = useSelector(menuSelectors.getMenu).tickets;
  const user = useSelector(userSelectors.getCurrent);
  const { row: texts } = strings.tickets;

  const age = useNow(() => readDate(ticket.lastUpdated).fromNow(true));
  const creator = ticket.isGeneratedBySystem ? texts.system : ticket.createdBy;
  const space = [
    ticket.locationBuilding,
    ticket.locationUnit && `${texts.apartment} ${ticket.locationUnit}`,
    ticket.locationFloor && `${texts.floor} ${ticket.locationFloor}`,
    ticket.locationCommonArea && `${texts.commonArea} ${ticket.locationCommonArea}`,
  ];

  return (
    <ListItem
      title={Ticket.category(ticket.category)}
      rightItem={
        <Tag
          label={texts.status}
          text={Ticket.status(ticket.status)}
          textColor={Ticket.statusTextColor(ticket.status)}
          backgroundColor={Ticket.statusBgColor(ticket.status)}
        />
      }
      itemId={ticket.id}
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={
        displayDetail ? (_, { id }) => service.navigateToDetails({ id }, isConnected) : undefined
      }
      rows={
        <>
          {!!ticket.activity && (
            <KeyValueRow
              isPlain
              title={texts.activity}
              value={`${Ticket.activity(ticket.activity)}${ticket.lastUpdated ? ` (${age})` : ''}`}
            />
          )}
          <KeyValueRow isPlain title={texts.subStatus} value={Ticket.subStatus(ticket.subStatus)} />
          {UserModel.isTenant(user.type) && canRate && ticket.isShowRating && (
            <FactBlock>
              <TenantRatingMessage
                asMessage={false}
                rateFromUserId={user.id!}
                rateToEntityId={ticket.id}
                rateScore={ticket.rateScore}
                rateComments={ticket.rateComments}
              />
            </FactBlock>
          )}
          <KeyValueRow
            title={texts.created}
            value={[
              `${texts.on} ${toDateDisplayFormat(ticket.createdOn)}`,
              creator && `${texts.by} ${creator}`,
            ]
              .filter(Boolean)
              .join(' ')}
          />
          {ticket.locationType === 'Apartment' && (
            <KeyValueRow isPlain title={texts.space} value={space.filter(Boolean).join(', ')} />
          )}
        </>
      }
    />
  );
}
