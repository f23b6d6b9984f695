import type { ComponentType } from 'react';
import type { Feature } from '#/frame/Feature';
import type { AppState } from '#/frame/globalSlice';
import { lazyScreen } from '#/frame/lazy';
import * as features from './features';
import { Loading } from './Loading';

const Panel = lazyScreen(() => import('./panel/Panel'));

/** What fills the screen in each state of the app. */
export const screens: Record<AppState, ComponentType> = {
  LOADING: Loading,
  LOGIN: lazyScreen(() => import('#/auth/AppNavigator')),
  PANEL_MANAGER: Panel,
  PANEL_TENANT: Panel,
  ...Object.assign({}, ...Object.values<Feature>(features).map(({ states }) => states)),
};
