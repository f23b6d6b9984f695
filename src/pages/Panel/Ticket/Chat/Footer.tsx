import { View } from 'react-native';
import { Icon, IconButton } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import type { MessageProps } from './MessageProps';
import { RecipientsBar } from './RecipientsBar';
import { receiptsOf } from './receipts';
import type { MessageParams } from './useMessage';

/** Under a message: who can see it, the way to answer it, and how many have read it. */
export function Footer({
  message,
  ticket,
  type,
  user,
  permissions,
  hasActions,
  canDirectReply,
}: MessageProps & { canDirectReply: boolean }) {
  const { messages } = strings;
  const isTenant = UserModel.isTenant(user.type);
  const isOurs = message.creatorType === 'Manager' || message.creatorType === 'Internal';
  const receipts = receiptsOf(message, ticket);

  const open = (page: string) => {
    const params: MessageParams = { ticketId: ticket.id, type, messageId: message.id! };
    NavigationManager.panel.push(page, params);
  };

  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 20 }}>
      {message.isSending && (
        <View role="img" aria-label={strings.offline.waiting}>
          <Icon source="clock-outline" size={14} color={Colors.MONO_2} />
        </View>
      )}
      {!message.isSending && !isTenant && isOurs && (
        <>
          <Icon source="eye-outline" size={14} color={Colors.MONO_2} />
          <Text style={{ color: Colors.MONO_2, fontSize: 12 }}>
            {message.visibleForTenants ? messages.visibleToTenantsAndEmployees : messages.visibleToEmployees}
          </Text>
        </>
      )}
      {hasActions && canDirectReply && !isTenant && message.messageEventType !== 'IssueCreated' && (
        <IconButton
          icon="reply"
          size={20}
          iconColor={Colors.MONO_2}
          containerColor="transparent"
          accessibilityLabel={strings.ticketDetail.directReplyTo + message.creatorName}
          onPress={() => open('DirectReply')}
          style={{ margin: 0 }}
        />
      )}
      {hasActions && permissions?.canViewIssueReadStatus && receipts.length > 0 && (
        <View style={{ flex: 1, alignItems: 'flex-end' }}>
          <RecipientsBar
            message={message}
            receipts={receipts}
            onPress={hasPage('TicketMessageDetails') ? () => open('TicketMessageDetails') : undefined}
          />
        </View>
      )}
    </View>
  );
}
