import { View } from 'react-native';
import { HtmlText } from '#/components/richText/HtmlText';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { IssueMessage } from '../Issue';
import { MessageContent } from './MessageContent';
import type { MessageProps } from './MessageProps';
import { UserImage } from './UserImage';

/** An answer to one message, with that message above it. */
export function DirectReplyMessageContent({ message, ...props }: MessageProps) {
  const { referenceMessage, text } = message;
  const quoted: IssueMessage = { ...message, ...referenceMessage, messageEventType: null, attachments: [] };
  return (
    <View
      style={{
        gap: 10,
        padding: 10,
        borderRadius: 5,
        borderTopRightRadius: 0,
        backgroundColor: Colors.mountainMeadow,
      }}
    >
      <Text style={{ color: 'white' }}>
        {strings.ticketDetail.directReplyTo}
        {referenceMessage?.creatorName}
      </Text>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <UserImage
          {...props}
          message={quoted}
          issueUsers={props.ticket.issueUsers}
          style={{ width: 30, height: 30, backgroundColor: Colors.green_1 }}
        />
        <View style={{ flexShrink: 1 }}>
          <MessageContent {...props} message={quoted} isInMessage isReferenceMessage />
        </View>
      </View>
      <HtmlText color="white">{text}</HtmlText>
    </View>
  );
}
