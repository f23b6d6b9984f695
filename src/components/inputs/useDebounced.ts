import { debounce } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { constants } from '#/core/constants';

/** A burst of calls becomes one call of the newest `action`, `wait` milliseconds after the last. */
export function useDebounced<Args extends unknown[]>(
  action: (...args: Args) => void,
  wait: number = constants.waitingTime,
) {
  const newest = useRef(action);
  useEffect(() => {
    newest.current = action;
  });
  const [debounced] = useState(() => debounce((...args: Args) => newest.current(...args), wait));
  return debounced;
}
