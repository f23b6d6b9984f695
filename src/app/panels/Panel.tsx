import { createDrawerNavigator } from '@react-navigation/drawer';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactElement, ReactNode } from 'react';
import { Suspense, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { TosUpdateBanner } from '#/auth/TosUpdateBanner';
import { CloseBtn } from '#/components/cards/CloseBtn';
import { HamburgerBtn } from '#/components/cards/HamburgerBtn';
import { TopTabs } from '#/components/lists/TopTabs';
import { Layout } from '#/components/theme/Layout';
import { Spinner } from '#/components/theme/Spinner';
import { useAppTheme } from '#/components/theme/theme';
import { menuSelectors } from '#/frame/menu';
import { setPageFinder } from '#/frame/navigationRef';
import { OfflineBanner } from '#/frame/OfflineBanner';
import { ErrorBoundary } from '../ErrorBoundary';
import { loadScreens } from '../pages/lazyScreen';
import { modalPages } from '../pages/modalPages';
import type { Page, PageAccess } from '../pages/Page';
import { SideMenu } from '../sideMenu/SideMenu';
import type { MenuEntry } from '../sideMenu/sections';
import { openingRows, pageOf, visibleEntries } from '../sideMenu/sections';
import type { RootState } from '../store';

const Stack = createStackNavigator();
const Drawer = createDrawerNavigator();

type Props = { sections: MenuEntry[]; drawer: Page[]; stack: Page[]; modals: Page[] };

const isAllowed =
  (access: PageAccess) =>
  ({ when }: { when?: (access: PageAccess) => boolean }) =>
    !when || when(access);

/** Draws a page's screen or its tabs. The element stays the same, so that nothing typed is lost when a panel redraws. */
const draw =
  ({ screen: Screen, tabs }: Page, access: PageAccess) =>
  (props: any) =>
    Screen ? <Screen {...props} /> : <TopTabs tabs={tabs.filter(isAllowed(access))} {...props} />;

/** A panel: the pages of its side menu, and on top of them those that rows and buttons open. */
export function Panel({ sections, drawer, stack, modals }: Props) {
  'use no memo'; // The titles follow the language.
  const { primary } = useAppTheme().colors;
  const menu = useSelector(menuSelectors.getMenu);
  const isManagerInAtLeastOneProject = useSelector(
    ({ global }: RootState) => global.setIsManagerInAtLeastOneProject,
  );
  const languageChange = useSelector(({ global }: RootState) => global.languageChange);
  const access = { menu, isManagerInAtLeastOneProject };
  const pages = drawer.filter(isAllowed(access));
  const entries = visibleEntries(sections, access, (name) => pages.some((page) => page.name === name));
  const [first] = openingRows(entries);

  useEffect(() => {
    const timer = setTimeout(loadScreens, 2000);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() =>
    setPageFinder((name) => {
      const page = pages.find((one) => one.name === name);
      if (page) return ['Home'];
      const holder = pages.find(({ tabs }) => tabs?.some(({ tabName }) => tabName === name));
      return holder ? ['Home', holder.name] : [];
    }),
  );

  type LayoutProps = { route: { name: string }; children: ReactElement };
  const screenLayout = ({ route, children }: LayoutProps): ReactElement => (
    // The key draws open pages in the new language.
    <PageFrame key={String(languageChange)}>
      {first && route.name === pageOf(first) && <TosUpdateBanner />}
      {children}
    </PageFrame>
  );
  const header = Layout.header(primary);

  const home = () => (
    <Drawer.Navigator
      initialRouteName={first && pageOf(first)}
      drawerContent={() => <SideMenu entries={entries} />}
      screenLayout={screenLayout}
      screenOptions={{
        ...header,
        headerLeft: () => <HamburgerBtn />,
        drawerStyle: { width: 300 },
        swipeEdgeWidth: 40,
      }}
    >
      {pages.map((page) => (
        <Drawer.Screen key={page.name} name={page.name} options={{ title: page.title({}) }}>
          {draw(page, access)}
        </Drawer.Screen>
      ))}
    </Drawer.Navigator>
  );

  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ ...header, cardStyle: { flex: 1 } }}>
      <Stack.Screen name="Home" options={{ headerShown: false }} layout={({ children }) => children}>
        {home}
      </Stack.Screen>
      {[...stack, ...modalPages, ...modals].map((page) => (
        <Stack.Screen
          key={page.name}
          name={page.name}
          options={({ route }) => ({
            title: page.title(route.params ?? {}),
            ...(!stack.includes(page) && { headerLeft: () => <CloseBtn /> }),
            ...page.options,
          })}
        >
          {draw(page, access)}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

/** What stands around every page. */
function PageFrame({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary>
      <OfflineBanner />
      <Suspense fallback={<Spinner style={{ flex: 1 }} />}>{children}</Suspense>
    </ErrorBoundary>
  );
}
