import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { config } from '#/core/config';
import { globalSelectors } from '#/frame/globalSlice';
import { NavigationManager } from '#/frame/NavigationManager';
import { navigationRef } from '#/frame/navigationRef';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { getInitialLink, subscribeToLinks } from '#/platform/links';
import type { RootState } from './store';

export type DeepLinkInfo = { routeName: string; parameters: { id: string } };

/** The page that an address of the web application means here. Its id is checked: anybody can write a link. */
export function getRouterName(url: string): DeepLinkInfo | null {
  const path = url.replace(config.REACT_APP_WEB_URL, '');

  const [, query] = path.split('t/insurance/thankyou?');
  const policies = new URLSearchParams(query).getAll('blid');
  if (policies.length === 1 && /^[a-z\d-]+$/i.test(policies[0])) {
    return { routeName: 'TenantInsuranceDetail', parameters: { id: policies[0] } };
  }

  const ticket = /(communications\/issues|t\/tickets\/chat)\/(?:.*\/)?(\d+)$/.exec(path);
  return ticket && { routeName: 'TicketsChat', parameters: { id: ticket[2] } };
}

const open = ({ routeName, parameters }: DeepLinkInfo) =>
  NavigationManager.panel.push(routeName, { isFromDeepLink: true, id: parameters.id });

/**
 * Opens links into the app: at once while a panel is open, else when the next one has opened. Gives the
 * function to call when a panel has.
 */
export function useDeepLinks() {
  const { getState } = useStore<RootState>();
  const isPanelOpen = () => globalSelectors.isLoggedIn(getState()) && navigationRef.isReady();

  async function receive(url?: string | null) {
    const link = url && getRouterName(url);
    if (!link) return;
    if (isPanelOpen()) open(link);
    else await AsyncStorageService.setItem('DEEP_LINK_INFO', link);
  }

  async function openWaiting() {
    if (!isPanelOpen()) return;
    const waiting = await AsyncStorageService.getItem<DeepLinkInfo>('DEEP_LINK_INFO');
    if (!waiting) return;
    await AsyncStorageService.removeItem('DEEP_LINK_INFO');
    open(waiting.data);
  }

  useEffect(() => {
    getInitialLink().then(receive, () => {});
    return subscribeToLinks(receive);
  }, []);

  // The panel's first page draws itself before another one covers it.
  return () => setTimeout(openWaiting, 1000);
}
