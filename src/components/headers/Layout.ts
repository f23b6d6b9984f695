import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Fonts } from '#/components/theme/Fonts';
import { strings } from '#/core/texts/strings';

const titleFace = { fontFamily: Fonts.MuktaMahee.Bold, fontWeight: 'normal' } as const;

/** The look of headers and of top tabs, for the options of navigators and screens. */
export const Layout = {
  header: (backgroundColor: string) =>
    ({
      headerStyle: { backgroundColor, borderBottomWidth: 0 },
      headerShadowVisible: false,
      headerTintColor: 'white',
      headerTitleAlign: 'left',
      headerTitleStyle: { ...titleFace, fontSize: 18 },
      headerBackButtonDisplayMode: 'minimal',
      headerBackAccessibilityLabel: strings.common.back,
    }) satisfies StackNavigationOptions,

  /** Of the top tabs. */
  tabBarHeight: 53,

  /** For a screen with top tabs; the stack screen that holds the tabs takes the same options. */
  tabBar: (backgroundColor: string, indicatorColor: string) =>
    ({
      headerStyle: { backgroundColor },
      headerShadowVisible: false,
      headerTintColor: 'white',
      headerTitleStyle: { ...titleFace, fontSize: 18 },
      headerBackButtonDisplayMode: 'minimal',
      tabBarStyle: { backgroundColor },
      tabBarActiveTintColor: 'white',
      tabBarInactiveTintColor: 'white',
      tabBarLabelStyle: { ...titleFace, fontSize: 15, textTransform: 'none' },
      tabBarScrollEnabled: true,
      tabBarItemStyle: { width: 'auto', paddingHorizontal: 16 },
      tabBarIndicatorStyle: { backgroundColor: indicatorColor, height: 2 },
    }) satisfies StackNavigationOptions & MaterialTopTabNavigationOptions,
};
