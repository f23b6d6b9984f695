import { createAction, createReducer } from '@reduxjs/toolkit';
import { every } from '#/frame/workers';
import { endpoints } from '#/network/apiEndpoints';
import { currentSession } from '#/network/credentials';
import { NetworkRequest } from '#/network/NetworkRequest';

/** Which dashboards the manager may see, spelled as the server sends it. */
const initialState = {
  canViewDashboardCards: false,
  canViewBuildingDashboard: false,
  buildingDashboardPermissions: { canViewCurrentVacancyLoss: false, canViewUnitsVacancyLoss: false },
  canViewSpaceDashboard: false,
  spaceDashboardPermissions: { canViewPrice: false, canViewVacancyStatus: false, canViewLeaseDelays: false },
  canViewTenantDashboard: false,
  tenantDashboardPermissions: {
    canViewDashboard: false,
    canViewSignUpStatus: false,
    canViewTenantRetention: false,
  },
  canViewAccountingBalanceDashboard: false,
  canViewAccountingTransactionDashboard: false,
  canViewAccountingDepositDashboard: false,
  canViewDocumentDashboard: false,
  canViewLeadDashboard: false,
  canviewCurrentIssueDashboard: false,
  canviewMerchantBankAccountsBuildingDashboard: false,
};

export type DashboardPermissions = typeof initialState;

export const getDashboardPermissions = createAction('FETCH_DASHBOARD_PERMISSION');
export const setDashboardPermissions = createAction<DashboardPermissions>('SET_DASHBOARD_PERMISSION');

export const dashboardPermissionsReducer = createReducer(initialState, (on) => {
  on.addCase(setDashboardPermissions, (_, { payload }) => payload);
});

export const DashboardService = {
  fetchDashboardPermissions: () =>
    new NetworkRequest(endpoints.dashboard.fetchPermissions).prepare().execute(),
};

export const dashboardWorkers = [
  every(getDashboardPermissions, async (_, { dispatch }) => {
    const session = currentSession();
    // Without an answer the manager keeps what was known before.
    const reply = await DashboardService.fetchDashboardPermissions().catch(() => null);
    if (reply?.permissions && session === currentSession()) {
      dispatch(setDashboardPermissions(reply.permissions));
    }
  }),
];
