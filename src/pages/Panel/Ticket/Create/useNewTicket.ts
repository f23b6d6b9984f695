import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { errorMessage } from '#/network/errors';
import { QUEUED } from '#/network/NetworkService';
import { showInAppReview } from '#/network/showInAppReview';
import type { RecipientType } from '../Issue';
import type { TicketCreateOptions } from '../IssueCreateOptions';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { openTickets, tenantTickets } from '../ticketSlices';

const listActions = { OPEN: openTickets.actions, FOR_TENANT: tenantTickets.actions };

/** What managers and tenants need alike to create a ticket. */
export function useNewTicket(type: keyof typeof listActions, recipientType: RecipientType) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const [options, setOptions] = useState<TicketCreateOptions | null>(null);
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    setHasFailed(false);
    const loaded = await TicketService.getCreateOptions(recipientType, isConnected).catch(() => null);
    if (loaded) setOptions(loaded);
    else setHasFailed(true);
  };
  useEffect(() => {
    load();
  }, []);

  return {
    options,
    hasFailed,
    load,

    /** Gives what the server created. After a refusal the page stays; a ticket that has to wait closes it. */
    async create(form: object) {
      loader.start();
      const answer = await TicketService.createTicket(form, type);
      const isCreated = Array.isArray(answer);
      if (!isCreated && answer !== QUEUED) {
        loader.setStatus(STATUS.ERROR, 0, errorMessage(answer));
        return undefined;
      }
      dispatch(listActions[type].reload());
      if (type === 'OPEN') setTimeout(showInAppReview, 1500);
      if (isCreated) return answer[0] ?? {};
      NavigationManager.panel.goBack();
      loader.setStatus(STATUS.SUCCESS, 0, strings.offline.action);
      return undefined;
    },

    open: (id: number) =>
      new DataService(Ticket(type), loader).navigateToDetails({ id } as TicketRow, isConnected),
  };
}
