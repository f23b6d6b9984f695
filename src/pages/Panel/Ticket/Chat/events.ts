import { readDate } from '#/core/dates';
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

/** A UTC time such as "3/14/2024 2:05:00 PM" in the phone's time zone. */
function toLocal(value: string, format: string) {
  const parts = /^(\d+)\/(\d+)\/(\d+) (\d+):(\d+):(\d+) (.+)$/.exec(value);
  if (!parts) return '';
  const [month, day, year, hour, minute, second] = parts.slice(1, 7).map(Number);
  const hour24 = (hour % 12) + (parts[7].includes('AM') ? 0 : 12);
  return readDate(Date.UTC(year, month - 1, day, hour24, minute, second)).format(format);
}

const timeOf = (value?: string | null) => value?.slice(value.indexOf(' ') + 1) ?? '';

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
      if (isDate) return value ? toLocal(value, format) : noDate;
      return (names && getText(`filterValues.${names}.${value}`)) ?? value;
    };
    return { oldValue: textOf(oldValue), newValue: textOf(newValue) };
  });
}
