import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { strings } from '#/core/texts/strings';
import type { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { errorMessage } from '#/network/errors';

/** Details for a part of a screen: the kept ones at once, then the server's. */
export function useDetails<Data, Permissions = any>(service: DataService, id?: number, reloadCount = 0) {
  const isConnected = useSelector(globalSelectors.isConnected);
  const [reply, setReply] = useState<{ data?: Data; permissions?: Permissions }>({});
  const [isLoading, setIsLoading] = useState(true);
  /** Why there is nothing newer than what shows. */
  const [error, setError] = useState<string | null>(null);
  /** What was asked for before the newest word no longer counts. */
  const newest = useRef(0);

  /** Gives what it has shown last. */
  const load = async () => {
    const turn = ++newest.current;
    const show = (next: typeof reply) => {
      if (turn === newest.current && next.data) setReply(next);
      return next;
    };
    setIsLoading(true);
    const kept = show(await service.getDetails(id));
    let failure: string | null = null;
    const fresh = await service.syncDetails(id).catch((problem) => {
      failure = problem.response ? errorMessage(problem) : strings.errors.checkInternetConnection;
    });
    if (turn === newest.current) {
      setError(failure);
      setIsLoading(false);
    }
    return fresh ? show(fresh) : kept;
  };

  useEffect(() => {
    load();
  }, [id, reloadCount]);
  useEffect(() => {
    if (isConnected && error && !reply.data) load();
  }, [isConnected]);

  return {
    ...reply,
    isLoading,
    error,
    load,
    /** Shows changed details before the server knows them. */
    change(data: Data) {
      newest.current++;
      setReply({ ...reply, data });
      setIsLoading(false);
    },
  };
}
