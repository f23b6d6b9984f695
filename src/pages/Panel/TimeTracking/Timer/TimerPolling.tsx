import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { globalActions } from '#/frame/globalSlice';

/** Keeps the running timer fresh: it may be started or stopped elsewhere. Draws nothing. */
export function TimerPolling() {
  const dispatch = useDispatch();
  useEffect(() => {
    const load = () => dispatch(globalActions.fetchOngoingTimer());
    load();
    const clock = setInterval(load, 60_000);
    return () => clearInterval(clock);
  }, []);
  return null;
}
