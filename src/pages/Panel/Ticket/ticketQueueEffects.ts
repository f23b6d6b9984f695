import type { Dispatch } from '@reduxjs/toolkit';
import { DataService } from '#/frame/DataService';
import type { QueuedAction } from '#/network/offlineQueue';
import { actionQueue } from '#/network/offlineQueue';
import type { GeneralUpdate } from './generalUpdate';
import { Ticket } from './Ticket';
import { keepUpdate } from './TicketService';
import { ticketDetailActions } from './ticketDetailSlice';
import { openTickets, tenantTickets } from './ticketSlices';

/** The ticket of a waiting write; none for a ticket that is still to be created. */
const ticketOf = ({ key }: QueuedAction) => /(?:TICKET|CREATE_RATING)_(\d+)/.exec(key)?.[1];

const reload = (dispatch: Dispatch, id: string) => dispatch(ticketDetailActions.setTicketUpdated(id, true));

/** What follows when a write about a ticket, made without a connection, has reached the server. */
export async function afterTicketWrite(dispatch: Dispatch, _reply: unknown, action: QueuedAction) {
  const id = ticketOf(action);
  if (!id) {
    dispatch(openTickets.actions.reload());
    dispatch(tenantTickets.actions.reload());
    return;
  }
  // What was loaded between the connection's return and now may lack the update.
  if (action.key.endsWith('_GENERAL')) {
    // A newer update may wait by now; it holds this one's changes too.
    const newest = (await actionQueue.getAction(action.key)) ?? action;
    await keepUpdate(id, newest.body as GeneralUpdate);
  }
  reload(dispatch, id);
}

/** The kept copies hold what was refused: the server's values take its place. */
export async function afterRefusedTicketWrite(dispatch: Dispatch, action: QueuedAction) {
  const id = ticketOf(action);
  if (!id) return;
  for (const type of ['OPEN', 'PAST', 'FOR_TENANT'] as const) {
    const service = new DataService(Ticket(type));
    if ((await service.getDetails(id)).data) await service.syncDetails(id).catch(() => {});
  }
  reload(dispatch, id);
}

export function afterRating(dispatch: Dispatch) {
  dispatch(openTickets.actions.reload());
  dispatch(tenantTickets.actions.reload());
}
