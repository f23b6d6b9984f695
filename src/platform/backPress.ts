import { BackHandler } from 'react-native';

/** Calls back when the user presses the phone's back key, the latest listener first; true ends it there. */
export function onBackPress(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
