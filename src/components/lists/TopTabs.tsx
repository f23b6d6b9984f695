import { HeaderHeightContext, useHeaderHeight } from '@react-navigation/elements';
import type { ComponentType } from 'react';
import { Suspense } from 'react';
import { Layout } from '#/components/theme/Layout';
import { Spinner } from '#/components/theme/Spinner';
import { useAppTheme } from '#/components/theme/theme';
import { createTopTabNavigator } from './topTabNavigator';

/** One tab of a page. Its screen gets the page's navigation, and the page's route with the tab's own parameters. */
export interface DetailsTab {
  tabName: string;
  tabTitle: () => string;
  tabComponent: ComponentType<any>;
}

type Props = { tabs: DetailsTab[]; navigation: object; route: { params?: object } };

const Tab = createTopTabNavigator();

/**
 * A page made of top tabs, each loaded when it is first shown. A page that is opened with
 * `{ screen: 'Messages', params: { messageId } }` shows that tab first and hands it the parameters.
 */
export function TopTabs({ tabs, navigation, route }: Props) {
  'use no memo'; // The titles follow the language.
  const { primary, disabled } = useAppTheme().colors;
  const headerHeight = useHeaderHeight();
  // A tab bar can't be empty; the page then is.
  if (!tabs.length) return null;
  return (
    <Tab.Navigator
      screenOptions={{ lazy: true, ...Layout.tabBar(primary, disabled) }}
      screenLayout={({ children }) => (
        // For a tab the bar of the tabs is a part of the header.
        <HeaderHeightContext.Provider value={headerHeight + Layout.tabBarHeight}>
          <Suspense fallback={<Spinner style={{ flex: 1 }} />}>{children}</Suspense>
        </HeaderHeightContext.Provider>
      )}
    >
      {tabs.map(({ tabName, tabTitle, tabComponent: Content }) => (
        <Tab.Screen key={tabName} name={tabName} options={{ title: tabTitle() }}>
          {({ route: tab }) => (
            <Content
              navigation={navigation}
              route={{ ...route, params: { ...route.params, ...(tab.params as object) } }}
            />
          )}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}
