import type { Issue, IssueMessage } from '../Issue';

export type Receipt = NonNullable<IssueMessage['recipients']>[number];

/** Who got the message. Its first one, the ticket itself, was read by everybody who has opened the ticket. */
export const receiptsOf = (message: IssueMessage, ticket: Partial<Issue>): Receipt[] =>
  message.messageEventType === 'IssueCreated'
    ? (ticket.recipients ?? []).map(({ id, name, userType, isReadByUser, lastReadDate }) => ({
        userId: id,
        userName: name,
        userType: userType!,
        isRead: !!isReadByUser,
        readDate: lastReadDate,
      }))
    : (message.recipients ?? []);
