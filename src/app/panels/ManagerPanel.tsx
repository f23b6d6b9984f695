import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getDashboardPermissions } from '#/frame/dashboardPermissions';
import { globalSelectors } from '#/frame/globalSlice';
import { managerDrawer, managerModals, managerStack } from '../pages/managerPages';
import { managerSections } from '../sideMenu/sections';
import type { RootState } from '../store';
import { Panel } from './Panel';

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
