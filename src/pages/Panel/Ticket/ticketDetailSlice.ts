import { createAction } from '@reduxjs/toolkit';
import type { Loader } from '#/frame/loader';

type Id = number | string;

export const ticketDetailActions = {
  fetchTicketFromNotification: createAction(
    'ticketDetail/GET_TICKET_FROM_NOTIFICATION',
    (ticketId: Id, ticketName: string, userId: Id, loader: Loader) => ({
      payload: { ticketId, ticketName, userId, loader },
    }),
  ),
};
