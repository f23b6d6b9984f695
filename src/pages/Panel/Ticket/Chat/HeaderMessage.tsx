import { View } from 'react-native';
import { HtmlText } from '#/components/richText/HtmlText';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { IssueMessage } from '../Issue';
import { eventTitle } from './events';

/** An event under a coloured heading; an error of the system also says what went wrong. */
export function HeaderMessage({ message }: { message: IssueMessage }) {
  const { creatorType, messageEventType, text, visibleForTenants } = message;
  const isGreen = creatorType === 'Tenant' || visibleForTenants;
  return (
    <View style={{ overflow: 'hidden', minWidth: 160, borderRadius: 5, backgroundColor: 'white' }}>
      <Text
        style={{
          padding: 10,
          color: 'white',
          fontWeight: '700',
          backgroundColor: isGreen ? Colors.mountainMeadow : Colors.ceruleanBlue,
        }}
      >
        {eventTitle(messageEventType)}
      </Text>
      <View style={{ padding: 10 }}>{messageEventType === 'SystemError' && <HtmlText>{text}</HtmlText>}</View>
    </View>
  );
}
