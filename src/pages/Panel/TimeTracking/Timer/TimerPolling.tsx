import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { globalActions } from '#/frame/globalSlice';
import { supportChat } from '#/platform/supportChat';

/** Keeps the running timer fresh: it may be started or stopped elsewhere. Draws nothing. */
export default function TimerPolling() {
  const dispatch = useDispatch();
  const isRunning = useSelector(({ global }: RootState) => !!global.getOngoingTimerData);
  useEffect(() => {
    const load = () => dispatch(globalActions.fetchOngoingTimer());
    load();
    const clock = setInterval(load, 60_000);
    return () => clearInterval(clock);
  }, []);
  // The chat's button stands above the banner.
  const padding = Platform.OS === 'android' ? 150 : 50;
  useEffect(() => {
    supportChat.setBottomPadding(isRunning ? padding : 0);
  }, [isRunning]);
  return null;
}
