import { delay } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { errorMessage } from '#/network/errors';
import { QUEUED } from '#/network/NetworkService';
import type { IssueReply, TicketType } from '../Issue';
import { IssueUser } from '../IssueUser';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { ticketDetailActions, ticketDetailSelectors } from '../ticketDetailSlice';

export type Side = 'recipients' | 'assignees';

const sides = {
  recipients: { save: TicketService.updateRecipients, publish: ticketDetailActions.updateRecipients },
  assignees: { save: TicketService.updateAssignees, publish: ticketDetailActions.updateAssignees },
};

/**
 * The people on one side of a ticket. A change shows and is kept on the device at once, and the next one starts
 * from it. The server gets whole lists, one after the other.
 */
export function useTicketPeople(id: number, type: TicketType, side: Side) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const updates = useSelector(ticketDetailSelectors.getUpdateCount(id));
  const [reply, setReply] = useState<IssueReply>({});
  const [isSaving, setIsSaving] = useState(false);
  const service = new DataService(Ticket(type), loader);

  const people = useRef<IssueUser[]>([]);
  /** What the server has, as far as it is known here. */
  const saved = useRef<IssueUser[]>([]);
  const newest = useRef(0);
  const changes = useRef({ waiting: 0, last: Promise.resolve() });

  const show = (list: IssueUser[]) => {
    people.current = list;
    setReply((shown) => ({ ...shown, data: { ...shown.data!, [side]: list } }));
    return service.updateDetails(id, { [side]: list });
  };

  const load = async () => {
    // The last change loads again when it is through.
    if (changes.current.waiting) return;
    const turn = ++newest.current;
    const take = (loaded?: IssueReply) => {
      if (turn !== newest.current || !loaded?.data) return;
      saved.current = people.current = IssueUser.fromJsonArray(loaded.data[side]);
      setReply(loaded);
    };
    take(await service.getDetails(id));
    take(await service.syncDetails(id).catch(() => undefined));
    if (turn !== newest.current) return;
    await delay(200);
    if (!changes.current.waiting) setIsSaving(false);
  };

  useEffect(() => {
    load();
  }, [updates]);

  const change = (edit: (list: IssueUser[]) => IssueUser[]) => {
    const list = edit(people.current);
    if (list === people.current) return;
    newest.current++;
    changes.current.waiting++;
    setIsSaving(true);
    const kept = show(list);

    const send = async () => {
      try {
        await kept;
        const answer = await sides[side].save(
          id,
          list.map((user) => user.id),
        );
        saved.current = list;
        if (answer === QUEUED) loader.setStatus(STATUS.SUCCESS, 0, strings.offline.action);
      } catch (error) {
        loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
        if (changes.current.waiting === 1) await show(saved.current);
      }
      // Every screen of the ticket loads again, this one too.
      if (!--changes.current.waiting) dispatch(sides[side].publish(id, people.current));
    };
    changes.current.last = changes.current.last.then(send);
  };

  const { data: ticket, permissions } = reply;
  return {
    ticket,
    permissions: permissions ?? {},
    people: IssueUser.fromJsonArray(ticket?.[side]),
    isSaving,
    change,
  };
}
