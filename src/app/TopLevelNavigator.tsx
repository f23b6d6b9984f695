import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Suspense, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { PaperProvider, Portal } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import { leavePanel } from '#/auth/leavePanel';
import { Spinner } from '#/components/loading/Spinner';
import { paperSettings } from '#/components/theme/paperSettings';
import { Themes } from '#/components/theme/theme';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { backgroundFetchingActions, backgroundFetchingSelectors } from '#/frame/backgroundFetching';
import { ErrorBoundary } from '#/frame/ErrorBoundary';
import { globalActions, globalSelectors, STATE, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { navigationRef } from '#/frame/navigationRef';
import { userSelectors } from '#/frame/user';
import { http } from '#/network/http';
import { actionQueue } from '#/network/offlineQueue';
import { useDeepLinks } from './deepLinks';
import { FetchLoading } from './FetchLoading';
import { LoadingOverlay } from './LoadingOverlay';
import { NewAppVersionUpgrade } from './NewAppVersionUpgrade';
import { useNotifications } from './notifications';
import { checkName } from './panel/pages';
import { screens } from './screens';

const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'rgb(241, 241, 244)' },
};

/** Shows the loading screen, the login or a panel, and above them what belongs to every screen. */
export function TopLevelNavigator({ hasFonts = true }: { hasFonts?: boolean }) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const current = useSelector(globalSelectors.getState);
  // The start goes on while the fonts load, behind the picture that has no text.
  const state = hasFonts ? current : STATE.LOADING;
  const isConnected = useSelector(globalSelectors.isConnected);
  const isPanelOpen = useSelector(globalSelectors.isLoggedIn) && hasFonts;
  const isFetching = useSelector(backgroundFetchingSelectors.isFetching);
  const isDismissed = useSelector(backgroundFetchingSelectors.dismissed);
  const progress = useSelector(backgroundFetchingSelectors.progress);
  const fetching = useSelector(backgroundFetchingSelectors.current);
  const userId = useSelector(userSelectors.getCurrent).id;
  const openWaitingLink = useDeepLinks();
  const openParkedNotification = useNotifications();
  const Screen = screens[state];

  useEffect(() => {
    http.configure({
      onUnauthorized() {
        leavePanel(dispatch);
        loader.setStatus(STATUS.ERROR, 0, strings.errors.accessDenied);
      },
    });
    actionQueue.init(dispatch);
  }, []);

  useEffect(() => {
    const check = () => dispatch(globalActions.checkConnectivity(isConnected));
    const timer = setInterval(check, constants.access.connectivityInterval);
    return () => clearInterval(timer);
  }, [isConnected]);

  return (
    <PaperProvider
      settings={paperSettings}
      theme={state === STATE.PANEL_TENANT ? Themes.GreenTheme : Themes.BlueTheme}
    >
      {/* The clock on our dark headers. A page with a white top says so itself, after this one. */}
      <StatusBar barStyle="light-content" />
      {/* Dialogs and sheets open inside this host, so that the overlay after it lies above them. */}
      <Portal.Host>
        <NewAppVersionUpgrade />
        {isPanelOpen && (
          <FetchLoading
            visible={isFetching && !isDismissed && isConnected}
            progress={progress}
            current={fetching}
            onDismiss={() => dispatch(backgroundFetchingActions.dismiss())}
          />
        )}
        {/* The key leaves no page of one state or user, with its records, open in the next. */}
        <NavigationContainer
          key={`${state} ${isPanelOpen && userId}`}
          ref={navigationRef}
          theme={navigationTheme}
          documentTitle={{ formatter: (options) => options?.title || 'Tovarin' }}
          onReady={() => {
            openWaitingLink();
            openParkedNotification();
          }}
          onUnhandledAction={({ payload }) => checkName((payload as { name?: string })?.name)}
        >
          {/* Dialogs and sheets may ask for the navigation. */}
          <Portal.Host>
            <ErrorBoundary>
              <Suspense fallback={<Spinner style={{ flex: 1 }} />}>
                <Screen />
              </Suspense>
            </ErrorBoundary>
          </Portal.Host>
        </NavigationContainer>
      </Portal.Host>
      <LoadingOverlay />
    </PaperProvider>
  );
}
