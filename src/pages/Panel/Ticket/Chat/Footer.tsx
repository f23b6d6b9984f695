import { View } from 'react-native';
import { Icon, IconButton } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { MessageProps } from './MessageProps';
import { RecipientsBar } from './RecipientsBar';
import { receiptsOf } from './receipts';

/** Under a message: who can see it, the way to answer it, and how many have read it. */
export function Footer({ canDirectReply, ...props }: MessageProps & { canDirectReply: boolean }) {
  const { message, ticket, user, permissions, hideRecipientsBar, onRecipientsPress } = props;
  const { messages } = strings;
  const isTenant = UserModel.isTenant(user.type);
  const isOurs = message.creatorType === 'Manager' || message.creatorType === 'Internal';
  const receipts = receiptsOf(message, ticket);

  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 20 }}>
      {message.isLocalGenerated && (
        <View role="img" aria-label={strings.offline.waiting}>
          <Icon source="clock-outline" size={14} color={Colors.MONO_2} />
        </View>
      )}
      {!message.isLocalGenerated && !isTenant && isOurs && (
        <>
          <Icon source="eye-outline" size={14} color={Colors.MONO_2} />
          <Text style={{ color: Colors.MONO_2, fontSize: 12 }}>
            {message.visibleForTenants ? messages.visibleToTenantsAndEmployees : messages.visibleToEmployees}
          </Text>
        </>
      )}
      {canDirectReply && !isTenant && message.messageEventType !== 'IssueCreated' && (
        <IconButton
          icon="reply"
          size={20}
          iconColor={Colors.MONO_2}
          containerColor="transparent"
          accessibilityLabel={strings.ticketDetail.directReplyTo + message.creatorName}
          onPress={() => NavigationManager.panel.push('DirectReply', { paras: props })}
          style={{ margin: 0 }}
        />
      )}
      {permissions?.canViewIssueReadStatus && !hideRecipientsBar && receipts.length > 0 && (
        <View style={{ flex: 1, alignItems: 'flex-end' }}>
          <RecipientsBar
            message={message}
            receipts={receipts}
            onPress={onRecipientsPress && (() => onRecipientsPress(message))}
          />
        </View>
      )}
    </View>
  );
}
