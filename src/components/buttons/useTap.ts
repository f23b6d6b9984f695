import { useRef } from 'react';
import { constants } from '#/core/constants';

/** A tap acts at once; the further taps of a burst, each within `wait` milliseconds of the last, don't. */
export function useTap<Args extends unknown[]>(
  action: (...args: Args) => void,
  wait: number = constants.waitingTime,
) {
  const lastTap = useRef(Number.NEGATIVE_INFINITY);
  return (...args: Args) => {
    const isFirst = Date.now() - lastTap.current > wait;
    lastTap.current = Date.now();
    if (isFirst) action(...args);
  };
}
