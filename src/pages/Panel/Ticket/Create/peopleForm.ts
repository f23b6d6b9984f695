import type { DateInput } from '#/core/dates';
import { dayjs } from '#/core/dates';
import type { DateTimeObject } from '#/core/formats';
import { momentToDateTimeObject } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { Rules } from '#/frame/useForm';
import type { TicketPriority } from '../Issue';
import type { IssueUser } from '../IssueUser';
import type { Channel } from './ticketForm';

export const frequencies = [
  'Daily',
  'Weekly',
  'EveryTwoWeeks',
  'EveryFourWeeks',
  'Monthly',
  'EveryTwoMonths',
  'Quarterly',
  'EverySixMonths',
  'Yearly',
] as const;

/** A step in which people are chosen. The last one also says when. Times are minutes after midnight. */
export interface PeopleForm {
  users: IssueUser[];
  notifications: Channel[];
  isEmergency: boolean;
  priority: TicketPriority | null;
  dueDate: DateInput | null;
  dueTime: number | null;
  scheduledDate: DateInput | null;
  scheduledTime: number | null;
  isSendingNow: boolean;
  sendDate: DateInput | null;
  sendTime: number | null;
  isRecurring: boolean;
  endDate: DateInput | null;
  frequency: (typeof frequencies)[number];
}

export const emptyStep: PeopleForm = {
  users: [],
  notifications: ['email'],
  isEmergency: false,
  priority: null,
  dueDate: null,
  dueTime: null,
  scheduledDate: null,
  scheduledTime: null,
  isSendingNow: true,
  sendDate: null,
  sendTime: null,
  isRecurring: false,
  endDate: null,
  frequency: 'Daily',
};

/** What is sent now is sent once, whatever was chosen before. */
const isRepeated = ({ isSendingNow, isRecurring }: PeopleForm) => !isSendingNow && isRecurring;

export const peopleRules: Rules<PeopleForm> = {
  sendDate: (date, { isSendingNow }) => !isSendingNow && !date && strings.errors.fieldRequired,
  endDate: (date, form) => isRepeated(form) && !date && strings.errors.fieldRequired,
};

const atMinutes = (date: DateInput, minutes: number): DateTimeObject => ({
  ...momentToDateTimeObject(date, true),
  hour: Math.floor(minutes / 60),
  minute: minutes % 60,
});

/** A day without a time gets the current one. Midnight is a time. */
function dayWithTime(date: DateInput | null, minutes: number | null): DateTimeObject | null {
  if (!date) return null;
  if (minutes !== null) return atMinutes(date, minutes);
  const { hour, minute, second } = momentToDateTimeObject(dayjs());
  return { ...momentToDateTimeObject(date, true), hour, minute, second };
}

/** The step's part of the request that creates the ticket, for its recipients or for its assignees. */
export function peopleBody(form: PeopleForm, isForAssignees: boolean) {
  const ids = form.users.map(({ id }) => id);
  const [email, sms, voice] = (['email', 'sms', 'voice'] as const).map((channel) =>
    form.notifications.includes(channel),
  );
  return {
    ...(isForAssignees
      ? {
          assigneeIds: ids,
          notifyAssigneesEmail: email,
          notifyAssigneesSms: sms,
          notifyAssigneesVoice: voice,
        }
      : {
          recipientIds: ids,
          notifyRecipientsEmail: email,
          notifyRecipientsSms: sms,
          notifyRecipientsVoice: voice,
          emergency: form.isEmergency,
        }),
    dueDate: dayWithTime(form.dueDate, form.dueTime),
    scheduledDate: dayWithTime(form.scheduledDate, form.scheduledTime),
    priority: form.priority,
    isScheduledIssue: !form.isSendingNow,
    startDateDto: form.isSendingNow || !form.sendDate ? null : atMinutes(form.sendDate, form.sendTime ?? 0),
    isRecurringIssue: isRepeated(form),
    endDateDto: isRepeated(form) && form.endDate ? momentToDateTimeObject(form.endDate, true) : null,
    frequency: form.frequency,
  };
}
