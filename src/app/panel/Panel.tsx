import { createDrawerNavigator } from '@react-navigation/drawer';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { Suspense, useEffect } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { TosUpdateBanner } from '#/auth/TosUpdateBanner';
import { CloseBtn } from '#/components/headers/CloseBtn';
import { HamburgerBtn } from '#/components/headers/HamburgerBtn';
import { Layout } from '#/components/headers/Layout';
import { TopTabs } from '#/components/headers/TopTabs';
import { Spinner } from '#/components/loading/Spinner';
import { useAppTheme } from '#/components/theme/theme';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { ErrorBoundary } from '#/frame/ErrorBoundary';
import type { Page } from '#/frame/Feature';
import { globalSelectors } from '#/frame/globalSlice';
import { loadAhead } from '#/frame/lazy';
import { stackListeners } from '#/frame/navigationRef';
import { OfflineBanner } from '#/frame/OfflineBanner';
import { PageProvider } from '#/frame/page';
import { userSelectors } from '#/frame/user';
import { getDashboardPermissions } from '../dashboardPermissions';
import type { RootState } from '../store';
import { panelFor } from './pages';
import { AfterStart } from './sideMenu/AfterStart';
import { SideMenu } from './sideMenu/SideMenu';
import { managerSections, openingRows, pageOf, tenantSections, visibleEntries } from './sideMenu/sections';

const Stack = createStackNavigator();
const Drawer = createDrawerNavigator();

/** Draws a page's screen or its tabs. The element stays the same, so that nothing typed is lost when a panel redraws. */
const draw =
  ({ screen: Screen, tabs }: Page) =>
  (props: any) =>
    Screen ? <Screen {...props} /> : <TopTabs tabs={tabs} {...props} />;

/** A panel: the pages of its side menu, and on top of them those that rows and buttons open. */
export default function Panel() {
  'use no memo'; // The titles follow the language.
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { primary } = useAppTheme().colors;
  const { type } = useSelector(userSelectors.getCurrent);
  const menu = useSelector(({ panel }: RootState) => panel.menu);
  const isManagerInAtLeastOneProject = useSelector(
    ({ global }: RootState) => global.setIsManagerInAtLeastOneProject,
  );
  const languageChange = useSelector(({ global }: RootState) => global.languageChange);
  const access = { menu, isManagerInAtLeastOneProject };
  const isTenant = type === constants.userType.TENANT;
  const { drawer, stack, modals, belowPages, overPanel, inSideMenu } = panelFor(type, access);
  const entries = visibleEntries(isTenant ? tenantSections : managerSections, access, (name) =>
    drawer.some((page) => page.name === name),
  );
  const [first] = openingRows(entries);
  const firstPage = first ? pageOf(first) : 'Profile';

  useEffect(() => {
    if (!isTenant && globalSelectors.isConnected(getState())) dispatch(getDashboardPermissions());
    const timer = setTimeout(loadAhead, 2000);
    return () => clearTimeout(timer);
  }, []);

  type LayoutProps = {
    route: { key: string; name: string };
    options: { headerShown?: boolean; presentation?: string };
    navigation: any;
    children: ReactElement;
  };
  /** What stands around every page. */
  const screenLayout = ({ route, options, navigation, children }: LayoutProps): ReactElement => {
    // The page beneath shows through, with all of this.
    const isTransparent = options.presentation === 'transparentModal';
    return (
      // The key draws open pages in the new language.
      <ErrorBoundary key={String(languageChange)}>
        {!isTransparent && <OfflineBanner isAtTop={options.headerShown === false} />}
        {route.name === firstPage && <TosUpdateBanner />}
        <PageProvider page={{ key: route.key, navigation }}>
          <Suspense fallback={<Spinner style={{ flex: 1 }} />}>{children}</Suspense>
        </PageProvider>
        <Suspense>{!isTransparent && belowPages.map((Piece, index) => <Piece key={index} />)}</Suspense>
      </ErrorBoundary>
    );
  };
  const header = Layout.header(primary);

  const home = () => (
    <Drawer.Navigator
      initialRouteName={firstPage}
      // Back leads from any page of the menu to the first one, and from there out.
      backBehavior="initialRoute"
      drawerContent={({ state }) => (
        <AfterStart>
          <SideMenu entries={entries} openPage={state.routes[state.index]} pieces={inSideMenu} />
        </AfterStart>
      )}
      screenLayout={screenLayout}
      screenOptions={{
        ...header,
        headerLeft: () => <HamburgerBtn />,
        drawerStyle: { width: 300 },
        swipeEdgeWidth: 40,
        overlayAccessibilityLabel: strings.common.Close,
      }}
    >
      {drawer.map((page) => (
        <Drawer.Screen
          key={page.name}
          name={page.name}
          options={{ title: page.title({}) }}
          initialParams={page.name === first?.page ? { screen: first.route } : undefined}
        >
          {draw(page)}
        </Drawer.Screen>
      ))}
    </Drawer.Navigator>
  );

  return (
    <>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenListeners={stackListeners}
        screenOptions={{
          ...header,
          // The navigator's own arrow is a picture, which a browser can't fetch without a connection.
          headerBackImage: ({ tintColor }) => (
            <View style={{ margin: 3 }}>
              <Icon source="arrow-left" size={24} color={tintColor} />
            </View>
          ),
          cardStyle: { flex: 1 },
        }}
      >
        <Stack.Screen name="Home" options={{ headerShown: false }} layout={({ children }) => children}>
          {home}
        </Stack.Screen>
        {[...stack, ...modals].map((page) => (
          <Stack.Screen
            key={page.name}
            name={page.name}
            options={({ route }) => ({
              // Without any the navigator would show the page's inner name.
              title: page.title(route.params ?? {}) ?? '',
              ...(modals.includes(page) && { headerLeft: () => <CloseBtn /> }),
              ...page.options,
            })}
          >
            {draw(page)}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
      <Suspense>
        {overPanel.map((Piece, index) => (
          <Piece key={index} />
        ))}
      </Suspense>
    </>
  );
}
