import { useSelector } from 'react-redux';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { userSelectors } from '#/frame/user';
import { QUEUED } from '#/network/NetworkService';
import type { useTicket } from '../Detail/useTicket';
import type { IssueMessage } from '../Issue';
import { TicketService } from '../TicketService';
import { messageKey, messagesUnderWay } from '../unsentMessages';
import type { Draft } from './MessageInput';

const toRequest = (id: number, { value, employeesOnly, files }: Draft) => {
  const ids = (isImage: boolean) =>
    files.filter((file) => file.isImage === isImage).map((file) => ({ id: file.id! }));
  return {
    id,
    images: ids(true),
    messageRenderType: 'Text' as const,
    messageText: value,
    tempDocuments: ids(false).map((file) => ({ ...file, isNotifyTenants: false as const })),
    visibleForTenants: !employeesOnly,
  };
};

/**
 * Sends a message that shows in the conversation at once. Without a connection it stays in the device's copy of
 * the ticket until the server has it.
 */
export function useSendMessage(
  id: number,
  { change, refresh }: ReturnType<typeof useTicket>,
  onShown: () => void,
) {
  const loader = useLoader();
  const user = useSelector(userSelectors.getCurrent);
  const changeMessages = (edit: (messages: IssueMessage[]) => IssueMessage[]) =>
    // What can't be kept on the device is sent all the same.
    change(({ messagesActivities = [] }) => ({ messagesActivities: edit(messagesActivities) })).catch(
      () => {},
    );

  return async (draft: Draft) => {
    const message: IssueMessage = {
      id: -Date.now(),
      isLocalGenerated: true,
      text: draft.value,
      messageRenderType: 'Text',
      messageEventType: null,
      visibleForTenants: !draft.employeesOnly,
      dateSubmitted: new Date().toISOString(),
      creatorId: user.id,
      creatorName: user.profile?.name ?? '',
      creatorType: UserModel.isTenant(user.type) ? 'Tenant' : 'Manager',
      attachments: draft.files.map((file) => ({
        id: file.id!,
        url: file.uri,
        fileName: file.fileName,
        messageRenderType: file.isImage ? 'Image' : 'Document',
      })),
    };
    const key = messageKey(id, message.id);
    messagesUnderWay.add(key);
    await changeMessages((messages) => [...messages, message]);
    onShown();
    try {
      const answer = await TicketService.sendMessage(id, key, toRequest(id, draft)).finally(() =>
        messagesUnderWay.delete(key),
      );
      if (answer === QUEUED) loader.setStatus(STATUS.SUCCESS, 0, strings.offline.action);
      else refresh();
    } catch (error) {
      await changeMessages((messages) => messages.filter((one) => one.id !== message.id));
      throw error;
    }
  };
}
