import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { Layout } from '#/components/theme/Layout';
import { useAppTheme } from '#/components/theme/theme';

/** One tab of a page. Its screen gets the navigation and the route of the page, not those of the tab. */
export interface DetailsTab {
  tabName: string;
  tabTitle: () => string;
  tabComponent: ComponentType<any>;
}

type Props = { tabs: DetailsTab[]; navigation: object; route: object };

const Tab = createMaterialTopTabNavigator();

/** A page made of top tabs. A tab loads when it is first shown. */
export function TopTabs({ tabs, navigation, route }: Props) {
  'use no memo'; // The titles follow the language.
  const { primary, disabled } = useAppTheme().colors;
  // A tab bar can't be empty; the page then is.
  if (!tabs.length) return null;
  return (
    <Tab.Navigator screenOptions={{ lazy: true, ...Layout.tabBar(primary, disabled) }}>
      {tabs.map(({ tabName, tabTitle, tabComponent: Content }) => (
        <Tab.Screen key={tabName} name={tabName} options={{ title: tabTitle() }}>
          {() => <Content navigation={navigation} route={route} />}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}
