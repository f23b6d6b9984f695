import { pick } from 'es-toolkit';
import type { ToBody } from '#/network/writes';
import type { TicketChange } from './generalUpdate';
import { generalUpdate } from './generalUpdate';
import type { Issue, TicketType } from './Issue';
import type { IssueUser } from './IssueUser';

const idsOf = (people?: IssueUser[] | null) => (people ?? []).map(({ id }) => id);

// What the server takes of a ticket at each of its addresses, out of the newest one.

/** With the change goes the list that it was made in. */
export const updatedTicket: ToBody<Issue> = (ticket, edit) => {
  const { issueTags } = ticket;
  const { ticketType, ...change } = edit<TicketChange & { ticketType?: TicketType }>({ issueTags });
  return generalUpdate(ticket, change, ticketType);
};

export const ticketNotifications: ToBody<Issue> = (ticket, edit) =>
  pick(edit(ticket), ['id', 'updateMeByEmail', 'updateMeBySms', 'updateMeByVoice']);

export const ticketRecipients: ToBody<Issue> = (ticket, edit) =>
  edit({ recipientIds: idsOf(ticket.recipients) });

export const ticketAssignees: ToBody<Issue> = (ticket, edit) =>
  edit({ assigneeIds: idsOf(ticket.assignees) });
