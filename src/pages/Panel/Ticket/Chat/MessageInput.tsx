import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import type { Draft } from '#/components/chat/MessageComposer';
import { MessageComposer } from '#/components/chat/MessageComposer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { LogIntercomEvent } from '#/frame/supportChat';
import { TicketService } from '../TicketService';
import type { MessageProps } from './MessageProps';
import { newMessage } from './newMessage';

/** Where a message about a ticket is written. */
export function MessageInput({
  ticket,
  user,
  permissions,
}: Pick<MessageProps, 'ticket' | 'user' | 'permissions'>) {
  const { messages, ticketDetail } = strings;
  const isTenant = UserModel.isTenant(user.type);
  const { canLeaveMessages, canLeaveMessagesVisibleToTenants, canEditImages, canUseMessageTemplate } =
    permissions ?? {};

  if (isTenant && ticket.messageType === 'Announcement')
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 }}>
        <Icon source="bullhorn-outline" size={22} color={Colors.MONO_2} />
        <Text style={{ flex: 1, color: Colors.MONO_2 }}>{ticketDetail.announcementMessage}</Text>
      </View>
    );

  const everybody = { name: messages.tenantsAndEmployees, placeholder: messages.placeholderTenant };
  const readers = isTenant
    ? { everybody: { ...everybody, placeholder: messages.placeholder } }
    : {
        employees: { name: messages.employeesOnly, placeholder: messages.placeholderEmployee },
        everybody: canLeaveMessagesVisibleToTenants ? everybody : undefined,
      };
  const send = async ({ text, employeesOnly, files }: Draft) => {
    const reply = await TicketService.sendMessage(ticket.id, newMessage(text, files, !employeesOnly, user));
    LogIntercomEvent(constants.IntercomEvents.Ticket_Reply);
    return reply;
  };

  return (
    <MessageComposer
      conversation={`Issues/${ticket.id}`}
      name={ticket.generatedId}
      {...readers}
      canWrite={canLeaveMessages}
      canUploadImage={canEditImages}
      canUseTemplate={!isTenant && canUseMessageTemplate}
      send={send}
    />
  );
}
