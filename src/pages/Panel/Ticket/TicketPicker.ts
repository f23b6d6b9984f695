import type { ListModel } from '#/network/ListModel';
import type { TicketRow } from './Ticket';
import { Ticket } from './Ticket';

export type TicketPickerKind = 'OPEN' | 'PAST' | 'ALL';

const baseUrls: Record<TicketPickerKind, string> = {
  OPEN: 'Issues/Current',
  PAST: 'Issues/Past',
  ALL: 'Issues',
};

/** The tickets from which one is attached to a form. */
export const TicketPicker = (kind: TicketPickerKind): ListModel<TicketRow> => ({
  ...Ticket(),
  baseUrl: baseUrls[kind],
  // Its own, so that the open list keeps what belongs to it.
  filtersKey: 'ticket-picker-filters',
  permissionsKey: 'ticket-picker-permissions',
  schema: { ...Ticket.schema.OPEN, name: 'TicketPicker', defaultSortField: { sortField: 'priority' } },
});
