import { actionQueue } from '#/network/offlineQueue';
import type { Issue, IssueMessage } from './Issue';

/** The key of a message's request while that is on its way, and while it waits for the connection. */
export const messageKey = (ticketId: number | string, messageId: IssueMessage['id']) =>
  `TICKET_${ticketId}_SEND_MESSAGE_${messageId}`;

/** The requests that are on their way. */
export const messagesUnderWay = new Set<string>();

/** The server's ticket with those messages of the device's copy that the server has yet to get. */
export async function withUnsentMessages(fresh: Issue, kept?: Issue): Promise<Issue> {
  const unsent: IssueMessage[] = [];
  for (const message of kept?.messagesActivities ?? []) {
    const key = messageKey(fresh.id, message.id);
    if (message.isLocalGenerated && (messagesUnderWay.has(key) || (await actionQueue.getAction(key))))
      unsent.push(message);
  }
  return { ...fresh, messagesActivities: [...(fresh.messagesActivities ?? []), ...unsent] };
}
