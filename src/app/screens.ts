import type { ComponentType } from 'react';
import { lazy } from 'react';
import type { AppState } from '#/frame/globalSlice';
import { Loading } from './Loading';
import { lazyScreen } from './pages/lazyScreen';

const ManagerPanel = lazy(() => import('./panels/ManagerPanel'));

/** What fills the screen in each state of the app. */
export const screens: Record<AppState, ComponentType> = {
  LOADING: Loading,
  LOGIN: lazyScreen(() => import('#/auth/AppNavigator')),
  PANEL_MANAGER_LOCATION_PERMISSION: ManagerPanel,
  PANEL_MANAGER: ManagerPanel,
  PANEL_TENANT: lazy(() => import('./panels/TenantPanel')),
};
