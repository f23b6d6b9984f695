import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '#/frame/navigationRef';

/** Shows a page of the side menu afresh, as the only one, and closes the menu. */
export function openPage(page: string, tab?: string) {
  if (!navigationRef.isReady()) return;
  const home = navigationRef.getRootState()?.routes.at(0);
  navigationRef.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name: page, params: tab ? { screen: tab } : undefined }] }),
    // An action begins at the open page and climbs; this one is for the drawer alone.
    target: home?.state?.key,
  });
}
