import { partition, sortBy } from 'es-toolkit';
import type { Dayjs } from '#/core/dates';
import { dayjs, readDate } from '#/core/dates';
import { UserModel } from '#/core/records/UserModel';
import { htmlToLines } from '#/core/text';
import type { Issue, IssueMessage } from '../Issue';
import type { MessageProps } from './MessageProps';

type Day = 'today' | 'yesterday';

export interface ConversationItem {
  key: string;
  /** Heads the messages of this day. */
  day?: Day;
  message?: IssueMessage;
  /** Stands for the rating panel. */
  isRating?: boolean;
}

/** When a message was sent, in the phone's time zone. A time without a zone is UTC. */
export const sentAt = ({ dateSubmitted }: Pick<IssueMessage, 'dateSubmitted'>): Dayjs =>
  dayjs.utc(dateSubmitted).local().locale(dayjs.locale());

/** The server tells tenants everything but the message that their ticket began with. */
const creationOf = ({ creator, description = '', createdOn }: Issue): IssueMessage => ({
  id: null,
  isSystemGenerated: true,
  additionalDataJson: null,
  messageEventType: 'IssueCreated',
  messageRenderType: 'Text',
  visibleForTenants: true,
  text: description,
  creatorId: creator?.userId ?? null,
  creatorName: creator?.name ?? '',
  creatorType: creator?.typeName ?? '',
  creatorContactInfo: { mobileNumber: creator?.mobileNumber },
  employeeCreatorJobTitle: creator?.jobTitle,
  // Of the ticket itself, a time without a zone is local.
  dateSubmitted: readDate(createdOn).format(),
});

/** A long conversation reads and compares thousands of times: as numbers, and each of them once. */
const withTime = (message: IssueMessage) => ({ message, time: sentAt(message).valueOf() });

/** What people read of a message: the server may trim it, or put tags around it. */
const wordsOf = ({ text }: IssueMessage) => htmlToLines(text ?? '').replace(/\s+/g, ' ');

/** The oldest first. What waits comes last: the device's clock may be behind the server's. */
function byTime({ messagesActivities }: Issue) {
  const all = sortBy((messagesActivities ?? []).map(withTime), ['time']);
  const [waiting, arrived] = partition(all, ({ message }) => !!message.isLocalGenerated);
  // The ticket may hold a message already whose own answer is still on its way. It shows once, as the server has it.
  const copies = new Set(arrived);
  const hasArrived = ({ message, time }: (typeof all)[number]) => {
    const words = wordsOf(message);
    const copy = [...copies].find(
      (other) =>
        other.message.creatorId === message.creatorId &&
        // Whoever wrote to employees by mistake writes the same to tenants at once.
        (other.message.visibleForTenants || !message.visibleForTenants) &&
        // Clocks differ by some seconds. What was written before may say the same.
        other.time > time - 10_000 &&
        wordsOf(other.message) === words,
    );
    return !!words && !!copy && copies.delete(copy);
  };
  return [...arrived, ...waiting.filter((one) => !hasArrived(one))];
}

/** All that the conversation shows, the oldest first. `today` is "YYYY-MM-DD". */
export function conversationOf(
  ticket: Issue,
  isTenant: boolean,
  hasRating: boolean,
  today: string,
): ConversationItem[] {
  const midnight = dayjs(today).valueOf();
  const yesterday = dayjs(today).subtract(1, 'day').valueOf();
  const sent = byTime(ticket);
  const items: ConversationItem[] = [];
  let last: Day | undefined;
  const add = (time: number, item: ConversationItem) => {
    const day = time >= midnight ? 'today' : time >= yesterday ? 'yesterday' : undefined;
    if (day && day !== last) items.push({ key: day, day });
    last = day;
    items.push(item);
  };
  for (const { message, time } of isTenant ? [withTime(creationOf(ticket)), ...sent] : sent)
    add(time, { key: `${message.id}`, message });
  if (hasRating) add(midnight, { key: 'rating', isRating: true });
  return items;
}

/** The pictures to leaf through, the newest first, without those that are gone. */
export const picturesOf = (ticket: Issue) =>
  byTime(ticket)
    .reverse()
    .flatMap(({ message }) => (message.isImageDeletedOrHidden ? [] : (message.attachments ?? [])))
    .filter((file) => file.messageRenderType === 'Image' && !file.isAttachmentDeletedOrHidden);

/** Whether the message comes from the other party. Managers have all employees on their own side. */
export function isFromOthers({
  message,
  ticket,
  user,
}: Pick<MessageProps, 'message' | 'ticket' | 'user'>): boolean {
  const { creatorType, creatorId, messageEventType, visibleForTenants } = message;
  const isManager = UserModel.isManager(user.type);
  if (creatorType === 'Internal') return !isManager;
  if (creatorType === 'Tenant' && isManager) return true;
  if (creatorId === user.id) return false;
  if (!isManager || messageEventType === 'SystemError') return true;
  return creatorType !== 'Manager' && (visibleForTenants || creatorId === ticket.creator?.userId);
}
