import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { dayjs } from '#/core/dates';

const looks = new Set<() => void>();
const tick = () => {
  for (const look of looks) look();
};

/** One clock for all: it ticks each minute while the app is on screen, and whenever the app comes back. */
function startClock() {
  let minutes = setInterval(tick, 60_000);
  const subscription = AppState.addEventListener('change', (state) => {
    clearInterval(minutes);
    if (state !== 'active') return;
    tick();
    minutes = setInterval(tick, 60_000);
  });
  return () => {
    clearInterval(minutes);
    subscription.remove();
  };
}
let stopClock = () => {};

/**
 * What `read` makes of this moment: an age, for example. On the page that shows it follows the clock; a covered page
 * catches up when it shows again. Whatever stays open reads the clock only so: the React Compiler keeps what anything
 * else found first.
 *
 *     const age = useNow(() => readDate(ticket.lastUpdated).fromNow());
 */
export function useNow<Found extends string | number | boolean | null>(read: () => Found) {
  // Sheets and dialogs have none: they always show.
  const page = useContext(NavigationContext);
  const subscribe = (redraw: () => void) => {
    const look = () => (!page || page.isFocused()) && redraw();
    const endReturns = page?.addListener('focus', redraw);
    if (!looks.size) stopClock = startClock();
    looks.add(look);
    return () => {
      endReturns?.();
      looks.delete(look);
      if (!looks.size) stopClock();
    };
  };
  return useSyncExternalStore(subscribe, read);
}

/** Today as "YYYY-MM-DD". */
export const useToday = () => useNow(() => dayjs().format('YYYY-MM-DD'));
