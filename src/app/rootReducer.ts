import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { combineReducers } from '@reduxjs/toolkit';
import { activeAccountReducer } from '#/auth/activationSlice';
import { authReducer } from '#/auth/authSlice';
import { backgroundFetchingReducer } from '#/frame/backgroundFetching';
import { dashboardPermissionsReducer } from '#/frame/dashboardPermissions';
import { globalReducer } from '#/frame/globalSlice';
import { menuReducer } from '#/frame/menu';
import { userReducer } from '#/frame/user';
import { ticketDetailReducer } from '#/pages/Panel/Ticket/ticketDetailSlice';
import { ticketListReducers } from '#/pages/Panel/Ticket/ticketListSlices';
import { userPickerReducer } from '#/pages/Panel/Ticket/userPickerSlice';

/** Lets a reducer start again from its initial values when an action of this type comes. */
const resetBy =
  <State>(type: string, reducer: Reducer<State>) =>
  (state: State | undefined, action: UnknownAction) =>
    reducer(action.type === type ? undefined : state, action);

/** What the features keep while their user is signed in, one row a feature. */
const rootPanelReducer = resetBy(
  'auth/RESET_APP',
  combineReducers({
    user: userReducer,
    menu: menuReducer,
    dashboardPermissions: dashboardPermissionsReducer,
    ...ticketListReducers,
    ticketDetail: ticketDetailReducer,
    userPicker: userPickerReducer,
  }),
);

export const rootReducer = resetBy(
  'auth/DISCONNECT',
  combineReducers({
    auth: authReducer,
    backgroundFetching: backgroundFetchingReducer,
    global: globalReducer,
    panel: rootPanelReducer,
    activeAccount: activeAccountReducer,
  }),
);
