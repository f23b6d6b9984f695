import { DrawerActions } from '@react-navigation/native';
import type { Dispatch } from 'redux';
import { constants } from '#/core/constants';
import { globalActions, STATE } from './globalSlice';
import { goBack, gotoScreen, navigationRef, pushScreen } from './navigationRef';

type SideMenu = { goToScreen(menu: string): void };

/** How screens and workers move through the panel, and between the login and the panels. */
export const NavigationManager = {
  /** Moves within the open panel; a page that it does not have changes nothing. */
  panel: { push: pushScreen, goTo: gotoScreen, goBack },

  /** The entry and the group that the side menu opens with. */
  firstMenu: null as string | null,
  firstParentMenu: null as string | null,
  /** The side menu puts itself here while it is on screen. */
  sideMenu: null as SideMenu | null,

  setFirstMenu(menu: string, parentMenu: string | null = null) {
    NavigationManager.firstMenu = menu;
    NavigationManager.firstParentMenu = parentMenu;
    NavigationManager.sideMenu?.goToScreen(menu);
  },

  openDrawer() {
    navigationRef.dispatch(DrawerActions.openDrawer());
  },

  closeDrawer() {
    navigationRef.dispatch(DrawerActions.closeDrawer());
  },

  pushToPanel(dispatch: Dispatch, userType: number | null, needsLocationPermission = false) {
    if (needsLocationPermission) dispatch(globalActions.setState(STATE.PANEL_MANAGER_LOCATION_PERMISSION));
    else if (userType === constants.userType.MANAGER) dispatch(globalActions.setState(STATE.PANEL_MANAGER));
    else if (userType === constants.userType.TENANT) dispatch(globalActions.setState(STATE.PANEL_TENANT));
  },

  pushToLogin(dispatch: Dispatch) {
    dispatch(globalActions.setState(STATE.LOGIN));
  },
};
