import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { IssueReply, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import { ticketDetailSelectors } from '../ticketDetailSlice';

/** A ticket as the device keeps it and then as the server has it, again whenever something has changed it. */
export function useTicket(id: number, type: TicketType) {
  const navigation = useNavigation();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const updates = useSelector(ticketDetailSelectors.getUpdateCount(id));
  const { issueUsers } = useSelector(ticketDetailSelectors.getCurrent);
  const [{ data: ticket, permissions }, setReply] = useState<IssueReply>({});
  const [isLoading, setIsLoading] = useState(false);
  const newest = useRef(0);
  const knownUsers = useRef(issueUsers);
  const service = new DataService(Ticket(type), loader);

  const refresh = async () => {
    const turn = ++newest.current;
    const show = (reply?: IssueReply) => {
      if (turn === newest.current && reply?.data) setReply(reply);
    };
    setIsLoading(isConnected);
    show(await service.getDetails(id));
    show(await service.syncDetails(id, 'GET', undefined, { isOwnPage: navigation.isFocused() }));
    if (turn === newest.current) setIsLoading(false);
  };

  /** The recipients editor tells whom it has saved, also while that waits for the connection. */
  const keepUsers = async () => {
    if (knownUsers.current === issueUsers) return;
    knownUsers.current = issueUsers;
    const { recipients, assignees } = issueUsers;
    await service.updateDetails(id, { ...(recipients && { recipients }), ...(assignees && { assignees }) });
  };

  useEffect(() => {
    keepUsers().then(refresh);
  }, [updates]);

  return { ticket, permissions, isLoading, refresh };
}
