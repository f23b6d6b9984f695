import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { combineReducers } from '@reduxjs/toolkit';
import { activeAccountReducer } from '#/auth/activationSlice';
import { authReducer } from '#/auth/authSlice';
import { backgroundFetchingReducer } from '#/frame/backgroundFetching';
import type { Feature } from '#/frame/Feature';
import { globalReducer } from '#/frame/globalSlice';
import { menuReducer } from '#/frame/menu';
import { userReducer } from '#/frame/user';
import { dashboardPermissionsReducer } from './dashboardPermissions';
import * as features from './features';

/** Lets a reducer start again from its initial values when an action of this type comes. */
const resetBy =
  <State>(type: string, reducer: Reducer<State>) =>
  (state: State | undefined, action: UnknownAction) =>
    reducer(action.type === type ? undefined : state, action);

type Features = typeof features;
type ReducersOf<Name extends keyof Features> = Features[Name] extends { reducers: infer Reducers }
  ? Reducers
  : never;
type AllOf<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

const featureReducers = Object.assign(
  {},
  ...Object.values<Feature>(features).map(({ reducers }) => reducers),
) as AllOf<{ [Name in keyof Features]: ReducersOf<Name> }[keyof Features]>;

/** What the features keep while their user is signed in. */
const rootPanelReducer = resetBy(
  'auth/RESET_APP',
  combineReducers({
    user: userReducer,
    menu: menuReducer,
    dashboardPermissions: dashboardPermissionsReducer,
    ...featureReducers,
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
