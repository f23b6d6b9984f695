import { DrawerActions } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import { constants } from '#/core/constants';
import { globalActions, STATE } from './globalSlice';
import { goBack, gotoScreen, navigationRef, pushScreen } from './navigationRef';

/** How screens and workers move through the panel, and between the login and the panels. */
export const NavigationManager = {
  /** Moves within the open panel; a page that it does not have changes nothing. */
  panel: { push: pushScreen, goTo: gotoScreen, goBack },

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
