import { omit } from 'es-toolkit';
import { formatTime, readDate } from '#/core/dates';
import { editOf } from '#/core/edit';
import type { DateTimeObject } from '#/core/formats';
import { dateTimeToMoment, dateToTime, momentToDateTimeObject } from '#/core/formats';
import type { Issue, MessageType, TicketPriority, TicketStatus, TicketType } from './Issue';

/** What a user changes of a ticket at once. Only the fields that are given change; null clears a date. */
export interface TicketChange {
  status?: TicketStatus;
  subStatus?: string;
  /** Tenants can't reopen the ticket. */
  forceResolve?: boolean;
  muteTenantNotifications?: boolean;
  categoryId?: number;
  priority?: TicketPriority;
  /** "YYYY-MM-DD". */
  dueDate?: string | null;
  /** Minutes after midnight: 0 is midnight, null no time. */
  dueDateTimeInMinutes?: number | null;
  /** "YYYY-MM-DD". */
  scheduledDate?: string | null;
  scheduledTimeInMinutes?: number | null;
  messageType?: MessageType;
  issueTags?: string[];
}

/** What makes sense together only, by the names in a change and in a ticket. */
export const fieldGroups = [
  ['status', 'subStatus', 'forceResolve', 'muteTenantNotifications'],
  ['categoryId', 'category'],
  ['dueDate', 'dueDateTimeInMinutes'],
  ['scheduledDate', 'scheduledTimeInMinutes'],
];

/** The body of a ticket's general update: it carries every field, changed or not. */
export interface GeneralUpdate extends Omit<TicketChange, 'scheduledDate'> {
  id: number;
  ticketType?: TicketType;
  scheduledDate: DateTimeObject | null;
}

const fieldsOf = (ticket: Issue, ticketType?: TicketType) =>
  ({
    id: ticket.id,
    categoryId: ticket.categoryId,
    status: ticket.status,
    subStatus: ticket.subStatus,
    priority: ticket.priority,
    issueTags: ticket.issueTags,
    ...(ticket.dueDate && { dueDate: readDate(ticket.dueDate).format('YYYY-MM-DD') }),
    dueDateTimeInMinutes: ticket.dueDate ? dateToTime(readDate(ticket.dueDate)) : 0,
    scheduledDate: ticket.scheduledDate ? momentToDateTimeObject(ticket.scheduledDate) : null,
    ...(ticketType && { ticketType }),
  }) as GeneralUpdate;

function scheduleAfter({ scheduledDate, scheduledTimeInMinutes }: TicketChange, held: DateTimeObject | null) {
  if (!scheduledDate && (scheduledDate === null || scheduledTimeInMinutes === null)) return null;
  let next = held;
  if (scheduledDate) {
    const day = momentToDateTimeObject(scheduledDate, true);
    next = { ...day, hour: held?.hour ?? 0, minute: held?.minute ?? 0 };
  }
  // Midnight is a time like any other. Without a day there is nothing to put a time on.
  if (next && scheduledTimeInMinutes !== undefined) {
    const time = scheduledTimeInMinutes ?? 0;
    const [hour, minute] = [Math.floor(time / 60), time % 60];
    next = { ...next, hour, minute, second: 0 };
  }
  return next;
}

/** The body that saves a change of the ticket. */
export function generalUpdate(ticket: Issue, change: TicketChange, ticketType?: TicketType): GeneralUpdate {
  const held = fieldsOf(ticket, ticketType);
  const body = { ...held, ...change, scheduledDate: scheduleAfter(change, held.scheduledDate) };
  // The day may come after one that was cleared together with its time.
  if (body.dueDate) body.dueDateTimeInMinutes ??= 0;
  // A ticket that never had a due date is sent without the field.
  return body.dueDate || 'dueDate' in held ? body : omit(body, ['dueDate']);
}

/** The fields of the ticket once the update has gone through. */
export function updatedFields(ticket: Issue, body: GeneralUpdate): Partial<Issue> {
  const { dueDate, dueDateTimeInMinutes, scheduledDate } = body;
  const { categoryId, status, subStatus, priority, issueTags, messageType = ticket.messageType } = body;
  return {
    status,
    subStatus,
    priority,
    issueTags,
    messageType,
    categoryId,
    category: ticket.categoryOptions?.find(({ id }) => id === categoryId)?.name ?? ticket.category,
    dueDate: dueDate ? `${dueDate}T${formatTime(dueDateTimeInMinutes ?? 0)}:00` : null,
    scheduledDate: scheduledDate && dateTimeToMoment(scheduledDate).format('YYYY-MM-DDTHH:mm:ss'),
  };
}

/** The fields of the ticket that are different after a change, and those that make sense with them only. */
export function changedFields(ticket: Issue, change: TicketChange): Partial<Issue> {
  const after = (fields: TicketChange) => updatedFields(ticket, generalUpdate(ticket, fields));
  return editOf(after({}), after(change), fieldGroups).after;
}

/** Whether the ticket is already as the change would make it. */
export const changesNothing = (ticket: Issue, change: TicketChange) =>
  !change.forceResolve &&
  !change.muteTenantNotifications &&
  !Object.keys(changedFields(ticket, change)).length;
