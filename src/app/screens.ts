import type { ComponentType } from 'react';
import { lazy } from 'react';
import { Loading } from '#/app/Loading';
import { lazyScreen } from '#/app/pages/lazyScreen';
import type { AppState } from '#/frame/globalSlice';

const ManagerPanel = lazy(() => import('#/app/panels/ManagerPanel'));

/** What fills the screen in each state of the app. */
export const screens: Record<AppState, ComponentType> = {
  LOADING: Loading,
  LOGIN: lazyScreen(() => import('#/auth/AppNavigator')),
  PANEL_MANAGER_LOCATION_PERMISSION: ManagerPanel,
  PANEL_MANAGER: ManagerPanel,
  PANEL_TENANT: lazy(() => import('#/app/panels/TenantPanel')),
};
