import { CardData } from '#/components/cards/CardData';
import { GenericCard } from '#/components/cards/GenericCard';
import { BadgeItem } from '#/components/labels/BadgeItem';
import { toDateDisplayFormat } from '#/core/formats';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { WorkOrderLink } from '../WorkOrder/WorkOrderLink';
import { TenantFiles } from './TenantFiles';
import type { FileProps } from './TicketDetailImagesAndFiles';
import { ticketFacts } from './ticketFacts';

type Props = FileProps & {
  userType: number | null;
  /** Shows the order to the outside work-order service. */
  canOrderWork?: boolean;
};

/** What the ticket says; to tenants with its images and files. */
export function TicketDetailsCard({ userType, canOrderWork, ...files }: Props) {
  const { ticket } = files;
  const { row } = strings.ticketDetail;
  const [from, to] = [ticket.unitEntryFrom, ticket.unitEntryTo].map((time) =>
    toDateDisplayFormat(time, 'HH:mm'),
  );
  return (
    <GenericCard title={row.ticketDetails}>
      {ticket.isGrantUnitEntryAccess && (
        <BadgeItem
          text={row.entryGrantedBy}
          secondTitle={ticket.createdBy && `${strings.tickets.row.by} ${ticket.createdBy}`}
          subText={from && to && `${row.entryGrantedBetween} ${from} - ${to}`}
          color="#389e0d"
          backgroundColor="#f6ffed"
          containerStyle={{ alignSelf: 'stretch', marginVertical: 10, paddingVertical: 5 }}
        />
      )}
      <CardData data={ticketFacts(ticket, userType)} />
      {canOrderWork && <WorkOrderLink ticket={ticket} />}
      {UserModel.isTenant(userType) && <TenantFiles {...files} />}
    </GenericCard>
  );
}
