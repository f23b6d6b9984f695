import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { userSelectors } from '#/auth/userSlice';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { QUEUED } from '#/network/NetworkService';
import type { Issue, IssueMessage, IssueReply, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { ticketDetailSelectors } from '../ticketDetailSlice';
import type { Draft } from './MessageInput';

type Id = number | string;

const toRequest = (id: Id, { value, employeesOnly, files }: Draft) => {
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
 * A ticket with its conversation, as the device keeps it and then as the server has it. A message that the user
 * sends shows at once; without a connection it stays in the device's copy until the server has it.
 */
export function useConversation(id: Id, ticketType: TicketType) {
  const navigation = useNavigation();
  const loader = useLoader();
  const user = useSelector(userSelectors.getCurrent);
  const isConnected = useSelector(globalSelectors.isConnected);
  const updates = useSelector(ticketDetailSelectors.getUpdateCount(id));
  const [{ data: ticket, permissions }, setReply] = useState<IssueReply>({});
  const [isLoading, setIsLoading] = useState(false);
  const newest = useRef(0);
  const service = new DataService(Ticket(ticketType), loader);

  const refresh = async () => {
    const turn = ++newest.current;
    setIsLoading(isConnected);
    const fresh = await service.syncDetails(id, 'GET', undefined, { isOwnPage: navigation.isFocused() });
    // Without an answer the device's copy holds what was done meanwhile.
    const reply: IssueReply = fresh ?? (await service.getDetails(id));
    if (turn !== newest.current) return;
    setIsLoading(false);
    if (reply.data) setReply(reply);
  };

  useEffect(() => {
    service.getDetails(id).then((kept) => setReply((shown) => (shown.data ? shown : kept)));
  }, []);
  useEffect(() => {
    refresh();
  }, [updates]);

  const changeMessages = (change: (messages: IssueMessage[]) => IssueMessage[]) =>
    setReply(({ data, permissions }) => ({
      data: data && { ...data, messagesActivities: change(data.messagesActivities ?? []) },
      permissions,
    }));

  const send = async (draft: Draft) => {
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
      attachments: draft.files.map(({ id, uri, fileName, isImage }) => ({
        id: id!,
        url: uri,
        fileName,
        messageRenderType: isImage ? 'Image' : 'Document',
      })),
    };
    changeMessages((messages) => [...messages, message]);
    try {
      const answer = await TicketService.sendMessage(id, toRequest(id, draft));
      const kept: Issue | undefined = (await service.getDetails(id)).data;
      if (kept)
        await service.updateDetails(id, {
          messagesActivities: [...(kept.messagesActivities ?? []), message],
        });
      if (answer === QUEUED) loader.setStatus(STATUS.SUCCESS, 0, strings.offline.action);
      else refresh();
    } catch (error) {
      changeMessages((messages) => messages.filter((one) => one.id !== message.id));
      throw error;
    }
  };

  return { ticket, permissions, isLoading, refresh, send };
}
