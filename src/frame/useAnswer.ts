import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { strings } from '#/core/texts/strings';
import type { RequestError } from '#/network/errors';
import { errorMessage } from '#/network/errors';
import { globalSelectors } from './globalSlice';

type About = string | number | null;

/** Nothing is asked again with every letter that somebody types. */
const PATIENCE = 5000;

interface Held<Answer> {
  about: About;
  answer?: Answer;
  error?: string;
}

/**
 * What a screen asks the server and nobody keeps: the choices of a form, for example. It asks again when `about`
 * changes, whose null asks nothing; when `reloadOn` changes, with the former answer still there; and, after a
 * failure, once the connection is back or the user has gone on for some seconds, in a form for example. Only the
 * answer to the newest question counts. With `reloadOn` it tells of what changes, so it also loads again whenever open
 * lists and records do.
 *
 *     const buildings = useAnswer(LeaseService.fetchCreateOptionsBuildings);
 *     const units = useAnswer(() => LeaseService.fetchUnits(buildingId!), { about: buildingId });
 *     if (!buildings.answer) return <NotLoaded {...buildings} />;
 */
export function useAnswer<Answer>(
  ask: () => Promise<Answer>,
  { about = '', reloadOn }: { about?: About; reloadOn?: unknown } = {},
) {
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(globalSelectors.getReloadCount);
  const [held, setHeld] = useState<Held<Answer>>();
  const newest = useRef(0);
  const failedAt = useRef(0);
  const current = held?.about === about ? held : undefined;

  async function load() {
    const turn = ++newest.current;
    if (about === null) return;
    // By itself it asks again only after this has failed, too.
    failedAt.current = Infinity;
    let next: Held<Answer>;
    try {
      next = { about, answer: await ask() };
    } catch (problem) {
      const { response } = problem as RequestError;
      const error = response ? errorMessage(problem) : strings.errors.checkInternetConnection;
      next = { about, answer: current?.answer, error };
      failedAt.current = Date.now();
    }
    if (turn === newest.current) setHeld(next);
  }

  /** Who asks for it sees that it is under way. Else what shows stays until the answer comes. */
  function reload() {
    setHeld(current?.answer ? { about, answer: current.answer } : undefined);
    return load();
  }

  useEffect(() => {
    load();
    return () => {
      newest.current++;
    };
  }, [about, reloadOn, reloadOn === undefined ? 0 : reloadCount]);
  // Without dependencies: after every change of the page, and at once when the connection is back.
  useEffect(() => {
    if (!isConnected) failedAt.current = 0;
    else if (current?.error && Date.now() - failedAt.current > PATIENCE) load();
  });

  return {
    answer: current?.answer,
    isLoading: about !== null && !current,
    /** Why there is no answer, or no newer one. */
    error: current?.error ?? null,
    reload,
  };
}
