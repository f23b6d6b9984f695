import { HeaderHeightContext, Text, useHeaderHeight } from '@react-navigation/elements';
import { Suspense, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Spinner } from '#/components/loading/Spinner';
import { useAppTheme } from '#/components/theme/theme';
import type { PageTab } from '#/frame/Feature';
import { Layout } from './Layout';
import { tabPadding } from './tabPadding';
import { createTopTabNavigator } from './topTabNavigator';

type Props = { tabs: PageTab[]; navigation: object; route: { params?: object } };

const Tab = createTopTabNavigator();

/**
 * A page made of top tabs, each loaded when it is first shown. A page that is opened with
 * `{ screen: 'Messages', params: { messageId } }` shows that tab first and hands it the parameters.
 */
export function TopTabs({ tabs, navigation, route }: Props) {
  'use no memo'; // The titles follow the language.
  const { primary, disabled } = useAppTheme().colors;
  const headerHeight = useHeaderHeight();
  const { width } = useWindowDimensions();
  const [nameWidths, setNameWidths] = useState<Record<string, number>>({});
  const look = Layout.tabBar(primary, disabled);
  const paddingHorizontal = tabPadding(
    tabs.map(({ tabName }) => nameWidths[tabName] ?? 0),
    width,
  );
  return (
    <Tab.Navigator
      screenOptions={{ lazy: true, ...look, tabBarItemStyle: { width: 'auto', paddingHorizontal } }}
      screenLayout={({ children }) => (
        // For a tab the bar of the tabs is a part of the header.
        <HeaderHeightContext.Provider value={headerHeight + Layout.tabBarHeight}>
          <Suspense fallback={<Spinner style={{ flex: 1 }} />}>{children}</Suspense>
        </HeaderHeightContext.Provider>
      )}
    >
      {tabs.map(({ tabName, tabTitle, tabComponent: Content }) => (
        <Tab.Screen
          key={tabName}
          name={tabName}
          options={{
            title: tabTitle(),
            tabBarLabel: ({ color, children }) => (
              <Text
                style={[look.tabBarLabelStyle, { color, marginVertical: 4 }]}
                onLayout={({ nativeEvent: { layout } }) =>
                  setNameWidths((others) => ({ ...others, [tabName]: layout.width }))
                }
              >
                {children}
              </Text>
            ),
          }}
        >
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
