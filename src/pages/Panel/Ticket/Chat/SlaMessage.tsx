import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { IssueMessage } from '../Issue';
import { eventData } from './events';

export const slaEvents = ['ResponseDueReminder', 'ResolveDueReminder', 'ResponseOverdue', 'ResolveOverdue'];

const overdue = { color: Colors.redText, fontWeight: '700' } as const;
const black = { color: 'black' };

/** Reminds managers of the time in which they promised to answer or to solve the ticket. */
export function SlaMessage({ message }: { message: IssueMessage }) {
  const { messageEventType } = message;
  const { DueDate, NotifyDate } = eventData(message);
  const due = readDate(DueDate);
  const dueTime = due.isValid() && due.from(readDate(NotifyDate));
  const texts = strings.messages.slaNotifications;

  return (
    <Text style={{ color: Colors.gunPowder }}>
      {messageEventType === 'ResponseDueReminder' && dueTime && (
        <>
          {texts.responseReminder} <Text style={black}>{dueTime}.</Text>
        </>
      )}
      {messageEventType === 'ResolveDueReminder' && dueTime && (
        <>
          {texts.resolveReminder}{' '}
          <Text style={black}>{texts.dueToBeResolved.replace('{{dueTime}}', dueTime)}</Text>
          {` (${due.format(texts.dueDateFormat)}).`}
        </>
      )}
      {messageEventType === 'ResponseOverdue' && (
        <>
          <Text style={overdue}>{texts.responseDueNow}</Text> {texts.pleasePostAReply}
        </>
      )}
      {messageEventType === 'ResolveOverdue' && (
        <>
          <Text style={overdue}>{texts.resolvePassedDue}</Text> {texts.pleaseUpdateDueDate}
        </>
      )}
    </Text>
  );
}
