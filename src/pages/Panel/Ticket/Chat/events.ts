import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { IssueMessage } from '../Issue';

type EventType = string | null | undefined;

/** The texts of `messages` that title the events. */
const titles: Record<string, string> = {
  DueDateChanged: 'dueDateChanged',
  CategoryChanged: 'categoryChanged',
  PriorityChanged: 'priorityChanged',
  StatusChanged: 'statusChanged',
  IssueCreated: 'issueCreated',
  ResponseDueReminder: 'slaNotifications.messageEventType-ResponseDueReminder',
  ResponseOverdue: 'slaNotifications.messageEventType-ResponseOverdue',
  ResolveDueReminder: 'slaNotifications.messageEventType-ResolveDueReminder',
  ResolveOverdue: 'slaNotifications.messageEventType-ResolveOverdue',
  Image: 'imageUploaded',
  Document: 'documentUploaded',
  LateRentReminder: 'slaNotifications.messageEventType-LateRentReminder',
  SystemError: 'systemError',
  ScheduledDateChange: 'scheduledDateChanged',
};

export const eventTitle = (type: EventType): string | null =>
  getText(`messages.${titles[type ?? '']}`) ?? null;

/** What the server adds to an event; empty when it can't be read. */
export function eventData({ additionalDataJson }: Pick<IssueMessage, 'additionalDataJson'>): any {
  try {
    return JSON.parse(additionalDataJson ?? '') ?? {};
  } catch {
    return {};
  }
}

const timeOf = (value: unknown) => String(value ?? '').replace(/^\S* /, '');

/** The old and the new values of what an event changed, as people read them. */
export function changedValues(message: Pick<IssueMessage, 'additionalDataJson' | 'messageEventType'>) {
  const { messageEventType: type } = message;
  const isDate = type === 'DueDateChanged' || type === 'ScheduledDateChange';
  const noDate =
    type === 'DueDateChanged' ? strings.ticketDetail.label.noDueDate : strings.messages.noScheduledDate;
  const names = { PriorityChanged: 'priority', StatusChanged: 'subStatus' }[type ?? ''];
  const language = strings.getLanguage() === 'fr' ? 'Fr' : 'En';

  return ((eventData(message).ChangedProperties ?? []) as any[]).map((change) => {
    const [oldValue, newValue] = (['Old', 'New'] as const).map(
      (side) => change[`${side}ValueName${language}`] || change[`${side}Value`],
    );
    // The time shows only when it has changed too.
    const format = timeOf(oldValue) === timeOf(newValue) ? 'M/D/YYYY' : 'M/D/YYYY LT';
    const textOf = (value?: string | null): string | null | undefined => {
      if (isDate) return value ? toDateDisplayFormat(value, format) : noDate;
      return (names && getText(`filterValues.${names}.${value}`)) ?? value;
    };
    return { oldValue: textOf(oldValue), newValue: textOf(newValue) };
  });
}
