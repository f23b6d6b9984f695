import { useFonts } from 'expo-font';
import { lazy, Suspense, useEffect } from 'react';
import { LogBox } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { fontFiles } from '#/components/theme/fontFiles';
import { store } from './store';
import { TopLevelNavigator } from './TopLevelNavigator';
import './browserKeys';
import { dateLocale } from '#/core/dates';
import { ErrorBoundary } from '#/frame/ErrorBoundary';
import { globalActions } from '#/frame/globalSlice';
import { LoaderProvider } from '#/frame/loader';
import { hasUnsent } from '#/frame/useForm';
import { logAppOpen } from '#/platform/analytics';
import { outliveFaults, startCrashReports } from '#/platform/crashReports';
import { hideSplash, keepSplash } from '#/platform/splash';
import { followTimeZone } from '#/platform/timeZone';

// Pages take callbacks as parameters; no navigation state is ever saved.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

keepSplash();
startCrashReports();
dateLocale.loadLocales();
followTimeZone(() => {
  if (hasUnsent()) return false;
  store.dispatch(globalActions.switchLanguage());
  return true;
});

// The address "/?gallery" shows the pieces of the kit in place of the app.
const Gallery =
  __DEV__ && globalThis.location?.search === '?gallery' ? lazy(() => import('#/components/Gallery')) : null;

export default function App() {
  const [hasFonts, fontError] = useFonts(fontFiles);
  const isReady = hasFonts || !!fontError;

  useEffect(logAppOpen, []);
  useEffect(outliveFaults, []);
  useEffect(() => {
    if (isReady) hideSplash();
  }, [isReady]);

  return (
    <ErrorBoundary>
      <Provider store={store}>
        <LoaderProvider>
          <GestureHandlerRootView>
            {Gallery ? (
              <Suspense>
                <Gallery />
              </Suspense>
            ) : (
              <TopLevelNavigator hasFonts={isReady} />
            )}
          </GestureHandlerRootView>
        </LoaderProvider>
      </Provider>
    </ErrorBoundary>
  );
}
