import { createAction } from '@reduxjs/toolkit';
import type { Loader } from './loader';

/** A tapped notification speaks of this ticket, to this user. The tickets' own worker opens it. */
export const openNotification = createAction(
  'ticketDetail/GET_TICKET_FROM_NOTIFICATION',
  (ticketId: number | string, ticketName: string, userId: number | string, loader: Loader) => ({
    payload: { ticketId, ticketName, userId, loader },
  }),
);
