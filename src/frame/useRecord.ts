import { isEqual } from 'es-toolkit';
import { useContext, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { strings } from '#/core/texts/strings';
import type { RequestError } from '#/network/errors';
import { errorMessage } from '#/network/errors';
import type { DataService } from './DataService';
import { globalSelectors, STATUS } from './globalSlice';
import type { DetailReply } from './keptDetails';
import { useLoader } from './loader';
import { closePage } from './navigationRef';
import { AfterFault, usePage } from './page';

type Id = number | string;

/** So long after a lost answer it is asked for again; after a second one twice as long, and so on. */
const PATIENCE = 2000;

interface Options {
  /** Only a part of its page: a failure stands in `error` and closes nothing. */
  isPart?: boolean;
  /** A tab that not everybody may see who sees the page: a refusal stands in its place. */
  hasOwnRights?: boolean;
  /** Loads again whenever this changes: a feature's reload signal, or the id of what was added last. */
  reloadOn?: unknown;
}

/**
 * A record's details: the kept copy at once, then the server's, then every change of the kept copy, wherever
 * it is made. A record that is gone, or that the user may not see, closes its page.
 *
 *     const lease = useRecord<LeaseJson>(service, id);
 *     if (!lease.data) return <NotLoaded {...lease} />;
 */
export function useRecord<Data = any, Permissions = any>(
  service: DataService,
  id?: Id,
  { isPart, hasOwnRights, reloadOn }: Options = {},
) {
  const loader = useLoader();
  const page = usePage();
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(globalSelectors.getReloadCount);
  const [shown, setShown] = useState<{ id?: Id; reply: DetailReply }>({ id, reply: {} });
  const [isLoading, setIsLoading] = useState(true);
  /** Why there is nothing newer than what shows. */
  const [error, setError] = useState<string | null>(null);
  const newest = useRef(0);
  /** How many have left since one was answered. */
  const questions = useRef(0);
  /** A new object for every lost answer, whoever has asked. */
  const [loss, setLoss] = useState<object | null>(null);
  const isSuspect = useRef(useContext(AfterFault));

  // Most answers say what shows already: the page isn't drawn anew for them.
  const show = (reply: DetailReply) =>
    setShown((held) => (isEqual(held, { id, reply }) ? held : { id, reply }));

  const load = async () => {
    const turn = ++newest.current;
    const isNewest = () => turn === newest.current;
    questions.current++;
    setLoss(null);
    if (isSuspect.current) await service.forgetDetails(id);
    isSuspect.current = false;
    const kept = await service.getDetails(id);
    if (isNewest() && hasContent(kept)) show(kept);

    let failure: string | null = null;
    try {
      // It shows by the listener below, like every other change.
      await service.syncDetails(id);
      questions.current = 0;
    } catch (problem) {
      const { response, code } = problem as RequestError;
      if (!isNewest() || code === 'ERR_CANCELED') return;
      failure = response ? errorMessage(problem) : strings.errors.checkInternetConnection;
      const status = response?.status ?? 0;
      const isLost = [403, 404].includes(status);
      const stays = isPart || (hasOwnRights && status === 403);
      if (isLost) service.forgetDetails(id);
      if (isLost && stays) show({});
      if (!stays && response) loader.setStatus(STATUS.ERROR, 200, failure);
      if (!stays && isLost) closePage(page?.key);
    }
    if (!isNewest()) return;
    setError(failure);
    setIsLoading(false);
    return failure;
  };

  /** Who asks for it sees that it is under way. Gives why it failed, if it did. */
  const reload = () => {
    setIsLoading(true);
    return load();
  };

  useEffect(() => {
    const unsubscribe = service.onDetailsChanged(id, (reply) => (reply ? show(reply) : setLoss({})));
    reload();
    return () => {
      unsubscribe();
      newest.current++;
    };
  }, [service.model.baseUrl, service.model.detailsUrl, service.model.detailsKey, id, reloadOn, reloadCount]);

  // What had no answer is asked for again once the server can be reached.
  useEffect(() => {
    if (isConnected && (error || loss)) reload();
  }, [isConnected]);
  // A slow connection loses answers and doesn't break. What somebody else has asked in vain is asked for at once.
  useEffect(() => {
    if (!isConnected || !loss) return;
    const timer = setTimeout(load, PATIENCE * questions.current);
    return () => clearTimeout(timer);
  }, [isConnected, loss]);

  const isCurrent = shown.id === id;
  const reply = isCurrent ? shown.reply : {};
  const isThere = isCurrent && (hasContent(reply) || (!isLoading && !error));
  return {
    /** Replies without `data` stand here whole. */
    reply,
    data: reply.data as Data | undefined,
    /** Of a reply that is a list: its rows, once it is there. Some servers leave an empty list out. */
    list: isThere ? ((reply.list ?? []) as Data[]) : undefined,
    permissions: (reply.permissions ?? undefined) as Permissions | undefined,
    isLoading,
    error,
    reload,
    /** Shows and keeps changed fields before the server has told them. */
    change: (changes: Partial<Data> | ((data: Data) => Partial<Data>)) => service.updateDetails(id!, changes),
  };
}

const hasContent = (reply: DetailReply) => Object.keys(reply).length > 0;
