import { useSelector } from 'react-redux';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { Issue, IssuePermissions, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import { ticketDetailSelectors } from '../ticketDetailSlice';

/** A ticket, again whenever something has changed it. */
export function useTicket(id: number, type: TicketType) {
  const reloadOn = useSelector(ticketDetailSelectors.getUpdateCount(id));
  const {
    data: ticket,
    reload: refresh,
    ...record
  } = useRecord<Issue, IssuePermissions>(new DataService(Ticket(type)), id, { reloadOn });
  return { ticket, refresh, ...record };
}
