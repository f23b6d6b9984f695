import { NotLoaded } from '#/components/loading/NotLoaded';
import { TicketCard } from '../List/TicketCard';
import type { TicketRow } from '../Ticket';
import { useTicket } from '../useTicket';
import { QuickEditRows } from './QuickEditRows';

/** The ticket's card, and below it what can be changed. */
export function QuickEditForm({ ticket: row }: { ticket: TicketRow }) {
  const record = useTicket(row.id, 'OPEN', { isPart: true });
  const { data: ticket, permissions = {} } = record;
  return (
    <>
      <TicketCard ticket={{ ...row, ...ticket }} showBuildingImage={false} />
      {ticket ? <QuickEditRows ticket={ticket} permissions={permissions} /> : <NotLoaded {...record} />}
    </>
  );
}
