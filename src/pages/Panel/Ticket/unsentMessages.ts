import { actionQueue } from '#/network/offlineQueue';
import type { Issue, IssueMessage } from './Issue';

/** The key under which a message waits. */
export const messageKey = (ticketId: number | string, messageId: IssueMessage['id']) =>
  `TICKET_${ticketId}_SEND_MESSAGE_${messageId}`;

/** The messages that are on their way. */
export const messagesUnderWay = new Set<string>();

/** The server's ticket with the messages that were written on this device and that the server has yet to hear. */
export async function withUnsentMessages(fresh: Issue, kept?: Issue): Promise<Issue> {
  const unsent: IssueMessage[] = [];
  for (const message of kept?.messagesActivities ?? []) {
    const key = messageKey(fresh.id, message.id);
    if (message.isLocalGenerated && (messagesUnderWay.has(key) || (await actionQueue.getAction(key))))
      unsent.push(message);
  }
  return unsent.length
    ? { ...fresh, messagesActivities: [...(fresh.messagesActivities ?? []), ...unsent] }
    : fresh;
}
