import { Text } from '#/components/theme/Text';
import type { IssueMessage } from '../Issue';
import { changedValues } from './events';

const pale = 'rgba(0, 0, 0, 0.5)';

/** The old value struck through, then the new one. */
export const ValueChangedMessage = ({ message }: { message: IssueMessage }) =>
  changedValues(message).map(({ oldValue, newValue }, index) => (
    <Text key={index}>
      {!!oldValue && <Text style={{ color: pale, textDecorationLine: 'line-through' }}>{oldValue}</Text>}
      {!!oldValue && !!newValue && <Text style={{ color: pale }}> → </Text>}
      {newValue}
    </Text>
  ));
