import { pick } from 'es-toolkit';
import { actionQueue } from '#/network/offlineQueue';
import type { Issue, IssueMessage } from './Issue';

type Id = number | string;

/** What the requests about a ticket change; while one waits for the connection, the device knows better. */
const fieldsOf = {
  GENERAL: [
    'status',
    'subStatus',
    'priority',
    'issueTags',
    'messageType',
    'categoryId',
    'category',
    'dueDate',
    'scheduledDate',
  ],
  NOTIFICATIONS: ['updateMeByEmail', 'updateMeBySms', 'updateMeByVoice'],
  RECIPIENTS: ['recipients'],
  ASSIGNEES: ['assignees'],
} satisfies Record<string, (keyof Issue)[]>;

type Part = keyof typeof fieldsOf;

/** The keys under which the requests wait. */
export const updateKey = (ticketId: Id, part: Part) => `UPDATE_TICKET_${ticketId}_${part}`;
export const ratingKey = (ticketId: Id) => `CREATE_RATING_${ticketId}`;
export const messageKey = (ticketId: Id, messageId: IssueMessage['id']) =>
  `TICKET_${ticketId}_SEND_MESSAGE_${messageId}`;

/** The messages that are on their way. */
export const messagesUnderWay = new Set<string>();

const isWaiting = async (key: string) => !!(await actionQueue.getAction(key));

/** The server's ticket with all that was changed on this device and that the server has yet to hear. */
export async function withUnsentChanges(fresh: Issue, kept?: Issue): Promise<Issue> {
  if (!kept) return fresh;
  const ticket = { ...fresh };
  for (const part of Object.keys(fieldsOf) as Part[]) {
    if (await isWaiting(updateKey(fresh.id, part))) Object.assign(ticket, pick(kept, fieldsOf[part]));
  }
  if (await isWaiting(ratingKey(fresh.id))) Object.assign(ticket, pick(kept, ['rateScore', 'rateComments']));

  const unsent: IssueMessage[] = [];
  for (const message of kept.messagesActivities ?? []) {
    const key = messageKey(fresh.id, message.id);
    if (message.isLocalGenerated && (messagesUnderWay.has(key) || (await isWaiting(key))))
      unsent.push(message);
  }
  return { ...ticket, messagesActivities: [...(fresh.messagesActivities ?? []), ...unsent] };
}
