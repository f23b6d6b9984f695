import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { managerDrawer, managerModals, managerStack } from '#/app/pages/managerPages';
import { Panel } from '#/app/panels/Panel';
import { managerSections } from '#/app/sideMenu/sections';
import type { RootState } from '#/app/store';
import { getDashboardPermissions } from '#/frame/dashboardPermissions';
import { globalSelectors } from '#/frame/globalSlice';

export default function ManagerPanel() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();

  useEffect(() => {
    if (globalSelectors.isConnected(getState())) dispatch(getDashboardPermissions());
  }, []);

  return (
    <Panel sections={managerSections} drawer={managerDrawer} stack={managerStack} modals={managerModals} />
  );
}
