import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { Issue, IssuePermissions, TicketType } from './Issue';
import { Ticket } from './Ticket';

/** A ticket with its conversation and what the user may do with it. */
export const useTicket = (id: number, type: TicketType, options?: { isPart?: boolean; reloadOn?: unknown }) =>
  useRecord<Issue, IssuePermissions>(new DataService(Ticket(type)), id, options);
