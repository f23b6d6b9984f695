import { panelSlice } from '#/frame/panelSlice';

export const openTickets = panelSlice('openTickets');
export const tenantTickets = panelSlice('tenantTickets');
export const ticketPicker = panelSlice('ticketPicker');
export const ticketRating = panelSlice('ticketRating');
