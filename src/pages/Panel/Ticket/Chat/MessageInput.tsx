import { useState } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { Icon, IconButton } from 'react-native-paper';
import { PendingFiles } from '#/components/media/PendingFiles';
import { TextPlusModal } from '#/components/media/TextPlusModal';
import type { UploadedFile } from '#/components/media/useUploads';
import { forMessage, useUploads } from '#/components/media/useUploads';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useSubmit } from '#/frame/useSubmit';
import { TicketService } from '../TicketService';
import { templateToText } from '../templateToText';
import { LineTabs } from './LineTabs';
import type { MessageProps } from './MessageProps';
import { newMessage } from './newMessage';

const emptyText = { value: '', employeesOnly: true };

// Browsers keep a text area at its first height without this.
const browserLook = { fieldSizing: 'content' } as object;

/** Where a message is written. */
export function MessageInput({
  ticket,
  user,
  permissions,
}: Pick<MessageProps, 'ticket' | 'user' | 'permissions'>) {
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const [text, setText] = useState(emptyText);
  const [files, setFiles] = useState<UploadedFile[]>([]);
  const { isUploading, remove, pickImages, pickDocument } = useUploads({
    send: forMessage,
    state: [files, setFiles],
  });
  const [isPlusOpen, setIsPlusOpen] = useState(false);

  const { value, employeesOnly } = text;
  const { messages, errors, ticketDetail } = strings;
  const isTenant = UserModel.isTenant(user.type);
  const { canLeaveMessages, canLeaveMessagesVisibleToTenants, canEditImages, canUseMessageTemplate } =
    permissions ?? {};
  const isGreen = isTenant || !employeesOnly;

  if (isTenant && ticket.messageType === 'Announcement')
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 }}>
        <Icon source="bullhorn-outline" size={22} color={Colors.MONO_2} />
        <Text style={{ flex: 1, color: Colors.MONO_2 }}>{ticketDetail.announcementMessage}</Text>
      </View>
    );

  const readers = [
    { value: true, name: messages.employeesOnly },
    { value: false, name: messages.tenantsAndEmployees, color: Colors.mountainMeadow },
  ].slice(0, canLeaveMessagesVisibleToTenants ? 2 : 1);

  const send = async () => {
    Keyboard.dismiss();
    if (!value.trim() && !(employeesOnly && files.length)) {
      loader.setStatus(STATUS.ERROR, 0, errors.messageRequired);
      return;
    }
    setText(emptyText);
    setFiles([]);
    const message = newMessage(value, files, !employeesOnly, user);
    const isTaken = await submit(() => TicketService.sendMessage(ticket.id, message), {
      inBackground: true,
      onFailed() {
        // What was written meanwhile follows. Tenants see neither, unless that is chosen anew.
        setText((newer) => (newer.value ? { value: `${value}\n${newer.value}`, employeesOnly: true } : text));
        setFiles((newer) => [...files, ...newer]);
      },
    });
    if (isTaken) LogIntercomEvent(constants.IntercomEvents.Ticket_Reply);
  };

  const insertTemplate = () =>
    NavigationManager.panel.push('TicketMessageTemplate', {
      updateMessage: (html: string) =>
        setText((current) => ({
          ...current,
          value: (current.value && `${current.value}\n`) + templateToText(html),
        })),
    });

  return (
    <View>
      {!isTenant && (
        <LineTabs
          tabs={readers}
          selected={employeesOnly}
          onSelect={(choice) => setText({ ...text, employeesOnly: choice })}
        />
      )}
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'flex-end',
          paddingVertical: 6,
          borderTopWidth: 1,
          borderColor: Colors.MONO_4,
        }}
      >
        <IconButton
          icon="plus-circle-outline"
          iconColor={Colors.MONO_2}
          accessibilityLabel={strings.filePicker.title}
          disabled={!canLeaveMessages}
          onPress={() => setIsPlusOpen(true)}
          style={{ margin: 2 }}
        />
        <TextInput
          multiline
          value={value}
          onChangeText={(typed) => setText({ ...text, value: typed })}
          editable={!!canLeaveMessages}
          placeholder={
            isTenant
              ? messages.placeholder
              : employeesOnly
                ? messages.placeholderEmployee
                : messages.placeholderTenant
          }
          placeholderTextColor={isGreen ? Colors.green_2 : Colors.blue_2}
          style={[
            {
              flex: 1,
              minHeight: 40,
              maxHeight: 130,
              paddingHorizontal: 14,
              paddingVertical: 9,
              borderRadius: 20,
              backgroundColor: !canLeaveMessages ? Colors.warmGrey : isGreen ? Colors.green_6 : Colors.blue_6,
              color: Colors.MONO_1,
              fontFamily: Fonts.MuktaMahee.Regular,
              fontSize: 16,
              // Browsers ignore the width of their own outline, "auto".
              outlineStyle: 'solid',
              outlineWidth: 0,
            },
            browserLook,
          ]}
        />
        <IconButton
          icon="send"
          iconColor={isGreen ? Colors.mountainMeadow : Colors.governorBay}
          accessibilityLabel={strings.common.Send}
          loading={isBusy || isUploading}
          disabled={!canLeaveMessages || isBusy || isUploading}
          onPress={send}
          style={{ margin: 2 }}
        />
      </View>
      <PendingFiles files={files} onRemove={remove} />
      <TextPlusModal
        isVisible={isPlusOpen}
        onCancel={() => setIsPlusOpen(false)}
        canUploadImage={canEditImages}
        canUploadDocument={canLeaveMessages}
        canUseTemplate={!isTenant && canUseMessageTemplate}
        onSelectImage={pickImages}
        onSelectAttachment={pickDocument}
        onInsertTemplate={insertTemplate}
      />
    </View>
  );
}
