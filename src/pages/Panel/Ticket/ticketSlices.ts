import { panelSlice } from '#/frame/panelSlice';
import { ticketDetailActions } from './ticketDetailSlice';

/** A ticket list loads again on its own signal and whenever a ticket has changed. */
const ticketList = (name: string) =>
  panelSlice(name, {}, (on) =>
    on.addCase(ticketDetailActions.setTicketUpdated, (state) => {
      state.reloadCount += 1;
    }),
  );

export const openTickets = ticketList('openTickets');
export const tenantTickets = ticketList('tenantTickets');
export const ticketPicker = panelSlice('ticketPicker');
export const ticketRating = panelSlice('ticketRating');
