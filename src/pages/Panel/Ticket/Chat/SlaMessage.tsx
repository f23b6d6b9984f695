import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { IssueMessage } from '../Issue';
import { readJson } from '../TicketMessage';

export const slaEvents = ['ResponseDueReminder', 'ResolveDueReminder', 'ResponseOverdue', 'ResolveOverdue'];

const overdue = { color: Colors.redText, fontWeight: '700' } as const;
const black = { color: 'black' };

/** Reminds managers of the time in which they promised to answer or to solve the ticket. */
export function SlaMessage({ message }: { message: IssueMessage }) {
  const { messageEventType, additionalDataJson } = message;
  const { DueDate, NotifyDate } = readJson(additionalDataJson ?? '') ?? {};
  const due = readDate(DueDate);
  if (!due.isValid()) return null;

  const texts = strings.messages.slaNotifications;
  const dueTime = due.from(readDate(NotifyDate));

  return (
    <Text style={{ color: Colors.gunPowder }}>
      {messageEventType === 'ResponseDueReminder' && (
        <>
          {texts.responseReminder} <Text style={black}>{dueTime}.</Text>
        </>
      )}
      {messageEventType === 'ResolveDueReminder' && (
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
