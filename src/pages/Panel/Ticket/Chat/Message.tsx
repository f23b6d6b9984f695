import type { LayoutChangeEvent } from 'react-native';
import { useWindowDimensions, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { Dayjs } from '#/core/dates';
import { dayjs } from '#/core/dates';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import { isFromOthers, sentAt } from './conversation';
import { DirectReplyMessageContent } from './DirectReplyMessageContent';
import { Footer } from './Footer';
import { MessageContent } from './MessageContent';
import type { MessageProps } from './MessageProps';
import { SystemImage } from './SystemImage';
import { UserImage } from './UserImage';

/** Today's messages tell their time, older ones their age. */
function timeOf(date: Dayjs) {
  if (!date.isValid()) return '';
  return date.isSame(dayjs(), 'day') ? date.format('LT') : date.fromNow(true);
}

/** One message of a ticket's conversation: others' at the left, one's own at the right. */
export function Message({
  onLayout,
  ...props
}: MessageProps & { onLayout?: (event: LayoutChangeEvent) => void }) {
  const { width } = useWindowDimensions();
  const { message, ticket, user, showCreatorName } = props;
  const { creatorType, messageEventType } = message;
  const sent = useNow(() => timeOf(sentAt(message)));
  const isIn = isFromOthers(props);
  const isSystemError = creatorType === 'Manager' && messageEventType === 'SystemError';
  const isSystem = isSystemError || creatorType === 'Internal';
  const isReply = !!message.referenceMessageId && UserModel.isManager(user.type);

  const avatar = isSystem ? <SystemImage /> : <UserImage {...props} issueUsers={ticket.issueUsers} />;
  const time = (
    <Text
      numberOfLines={1}
      style={{ alignSelf: 'center', flexShrink: 0, color: Colors.MONO_2, fontSize: 12 }}
    >
      {sent}
    </Text>
  );

  return (
    <View
      onLayout={onLayout}
      style={{
        flexDirection: 'row',
        justifyContent: isIn ? 'flex-start' : 'flex-end',
        gap: 8,
        paddingHorizontal: 10,
        paddingVertical: 8,
        opacity: message.isSending ? 0.6 : 1,
      }}
    >
      {isIn || isSystemError ? avatar : time}
      <View style={{ flexShrink: 1, maxWidth: width * 0.75 }}>
        {showCreatorName && !isSystemError && (
          <Text style={{ fontWeight: '700', marginBottom: 5 }}>
            {strings.messages.sentBy} {message.creatorName}
          </Text>
        )}
        {isReply ? (
          <DirectReplyMessageContent {...props} />
        ) : (
          <MessageContent {...props} isInMessage={isIn} />
        )}
        <Footer {...props} canDirectReply={isIn && !isSystem} />
      </View>
      {!isSystemError && (isIn ? !isSystem && time : avatar)}
    </View>
  );
}
