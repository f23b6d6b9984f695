import { Text } from '#/components/theme/Text';
import type { IssueMessage } from '../Issue';
import { TicketMessage } from '../TicketMessage';

const pale = 'rgba(0, 0, 0, 0.5)';

/** The old value struck through, then the new one. */
export function ValueChangedMessage({ message }: { message: IssueMessage }) {
  const { messageEventType, additionalDataJson } = message;
  const changes = TicketMessage.getChangedValues(messageEventType, additionalDataJson) ?? [];
  return changes.map(({ oldValue, newValue }, index) => (
    <Text key={index}>
      {!!oldValue && <Text style={{ color: pale, textDecorationLine: 'line-through' }}>{oldValue}</Text>}
      {!!oldValue && !!newValue && <Text style={{ color: pale }}> → </Text>}
      {newValue}
    </Text>
  ));
}
