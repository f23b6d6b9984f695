import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { Issue, IssueReply, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import { ticketDetailSelectors } from '../ticketDetailSlice';

/** A ticket as the device keeps it and then as the server has it, again whenever something has changed it. */
export function useTicket(id: number, type: TicketType) {
  const navigation = useNavigation();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const updates = useSelector(ticketDetailSelectors.getUpdateCount(id));
  const [{ data: ticket, permissions }, setReply] = useState<IssueReply>({});
  const [isLoading, setIsLoading] = useState(false);
  const newest = useRef(0);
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

  useEffect(() => {
    refresh();
  }, [updates]);

  /** Shows changed fields and keeps them on the device, before the server knows them. */
  const change = async (edit: (kept: Issue) => Partial<Issue>) => {
    const kept: Issue = (await service.getDetails(id)).data ?? ticket;
    const changed = { ...kept, ...edit(kept) };
    setReply((reply) => ({ ...reply, data: changed }));
    await service.updateDetails(id, changed);
  };

  return { ticket, permissions, isLoading, refresh, change };
}
