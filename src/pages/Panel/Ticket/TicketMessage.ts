import { orderBy } from 'es-toolkit';
import { readDate } from '#/core/dates';
import { UserModel } from '#/core/records/UserModel';
import { getText, strings } from '#/core/texts/strings';
import type { IssueMessage } from './Issue';
import { IssueUser } from './IssueUser';

interface ChangedValue {
  oldValue: string | null;
  newValue: string | null;
}

/** A message of the ticket's view record. */
export interface TicketMessage
  extends Partial<
    Pick<
      IssueMessage,
      | 'visibleForTenants'
      | 'text'
      | 'messageRenderType'
      | 'messageEventType'
      | 'dateSubmitted'
      | 'creatorName'
      | 'creatorId'
      | 'creatorType'
      | 'fileName'
      | 'fileNameExtension'
      | 'isSystemGenerated'
      | 'isImageDeletedOrHidden'
      | 'isSending'
    >
  > {
  id?: number | null;
  /** "out" for the user's own messages. */
  direction: 'in' | 'out';
  recipients: IssueUser[];
  changedValues: ChangedValue[] | null;
  title: string | null;
}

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

const reminders = ['ResponseDueReminder', 'ResponseOverdue', 'ResolveDueReminder', 'ResolveOverdue'];

const getPropertyName = (eventType: EventType) => getText(`messages.${titles[eventType ?? '']}`) ?? null;

/** A UTC time such as "3/14/2024 2:05:00 PM" in the phone's time zone. */
function convertUTCtoLocal(value: string | null | undefined, format: string) {
  if (!value) return strings.ticketDetail.label.noDueDate;
  const parts = /^(\d+)\/(\d+)\/(\d+) (\d+):(\d+):(\d+) (.+)$/.exec(value);
  if (!parts) return '';
  const [month, day, year, hour, minute, second] = parts.slice(1, 7).map(Number);
  const hour24 = (hour % 12) + (parts[7].includes('AM') ? 0 : 12);
  return readDate(Date.UTC(year, month - 1, day, hour24, minute, second)).format(format);
}

function getDueDateChangeValue(oldValue?: string | null, newValue?: string | null) {
  const timeOf = (value?: string | null) => value?.slice(value.indexOf(' ') + 1) ?? '';
  const format = timeOf(oldValue) === timeOf(newValue) ? 'M/D/YYYY' : 'M/D/YYYY LT';
  return { oldValue: convertUTCtoLocal(oldValue, format), newValue: convertUTCtoLocal(newValue, format) };
}

function getValue(value: string, eventType: EventType) {
  if (!eventType) return null;
  if (eventType === 'PriorityChanged') return getText(`filterValues.priority.${value}`) ?? value;
  if (eventType === 'StatusChanged') return getText(`filterValues.subStatus.${value}`) ?? value;
  return value;
}

export function readJson(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** The old and the new values of what an event changed, as people read them. */
function getChangedValues(eventType: EventType, additionalDataJson?: string | null): ChangedValue[] | null {
  if (!eventType || !additionalDataJson || reminders.includes(eventType)) return null;
  const data = readJson(additionalDataJson);
  if (!data) return null;

  const language = strings.getLanguage() === 'fr' ? 'Fr' : 'En';
  return (data.ChangedProperties ?? []).map((change: any) => {
    const oldValue = change[`OldValueName${language}`] || change.OldValue;
    const newValue = change[`NewValueName${language}`] || change.NewValue;
    if (eventType === 'DueDateChanged') return getDueDateChangeValue(oldValue, newValue);
    if (eventType === 'ScheduledDateChange') {
      const { noScheduledDate } = strings.messages;
      const texts = getDueDateChangeValue(oldValue, newValue);
      return {
        oldValue: oldValue ? texts.oldValue : noScheduledDate,
        newValue: newValue ? texts.newValue : noScheduledDate,
      };
    }
    return { oldValue: getValue(oldValue, eventType), newValue: getValue(newValue, eventType) };
  });
}

const stateFromJson = (
  json: Partial<IssueMessage>,
  currentUserId: number | null | undefined,
  systemRecipients: any[],
): TicketMessage => ({
  id: json.id,
  direction: json.creatorId && json.creatorId === currentUserId ? 'out' : 'in',
  visibleForTenants: json.visibleForTenants,
  text: json.text,
  messageRenderType: json.messageRenderType,
  messageEventType: json.messageEventType,
  dateSubmitted: json.dateSubmitted,
  creatorName: json.creatorName,
  creatorId: json.creatorId,
  creatorType: json.creatorType,
  fileName: json.fileName,
  fileNameExtension: json.fileNameExtension,
  recipients: IssueUser.fromJsonArray(json.isSystemGenerated ? systemRecipients : json.recipients),
  isSystemGenerated: json.isSystemGenerated,
  isImageDeletedOrHidden: json.isImageDeletedOrHidden,
  changedValues: getChangedValues(json.messageEventType, json.additionalDataJson),
  title: getPropertyName(json.messageEventType),
  isSending: json.isSending,
});

export const TicketMessage = {
  getPropertyName,
  getChangedValues,
  getValue,
  getDueDateChangeValue,
  convertUTCtoLocal,
  stateFromJson,

  /** Newest first. A tenant's list ends with the ticket's creation, which the server doesn't tell them. */
  fromJsonArray(
    messages: IssueMessage[] | null | undefined,
    user: { id?: number | null; type?: number | string | null },
    systemOnly: boolean,
    creatorName: string | undefined,
    createdOn: string | undefined,
    systemRecipients: any[],
  ): TicketMessage[] {
    if (!messages) return [];
    const kept = systemOnly ? messages.filter(({ isSystemGenerated }) => isSystemGenerated) : messages;
    const records = orderBy(
      kept.map((message) => stateFromJson(message, user.id, systemRecipients)),
      [({ dateSubmitted }) => Date.parse(dateSubmitted ?? '')],
      ['desc'],
    );
    if (!UserModel.isTenant(user.type)) return records;
    const creation = {
      creatorName,
      dateSubmitted: createdOn,
      messageEventType: 'IssueCreated',
      isSystemGenerated: true,
    };
    return [...records, stateFromJson(creation, user.id, systemRecipients)];
  },
};
