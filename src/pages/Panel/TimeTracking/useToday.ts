import { useEffect, useState } from 'react';
import { toDay } from './weeks';

/** Today as "YYYY-MM-DD". What is left open overnight is drawn anew on the next day. */
export function useToday() {
  const [today, setToday] = useState(() => toDay());
  useEffect(() => {
    const clock = setInterval(() => setToday(toDay()), 60_000);
    return () => clearInterval(clock);
  }, []);
  return today;
}
