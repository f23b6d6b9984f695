import type {
  createMaterialTopTabNavigator,
  MaterialTopTabNavigationEventMap,
  MaterialTopTabNavigationOptions,
  MaterialTopTabNavigatorProps,
} from '@react-navigation/material-top-tabs';
import { MaterialTopTabBar } from '@react-navigation/material-top-tabs';
import type { ParamListBase, TabActionHelpers, TabNavigationState } from '@react-navigation/native';
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

/**
 * In a browser the library's own tabs throw away all but the open one as soon as another page covers them, and
 * the Tab key walks into hidden ones. These keep what was opened once, out of sight and out of reach.
 */
function TopTabNavigator({ children, screenOptions, screenLayout }: MaterialTopTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    object,
    TabActionHelpers<ParamListBase>,
    MaterialTopTabNavigationOptions,
    MaterialTopTabNavigationEventMap
  >(TabRouter, { children, screenOptions, screenLayout });
  const layout = useWindowDimensions();
  const { routes, index } = state;
  const openKey = routes[index].key;
  const [seen, setSeen] = useState([openKey]);
  if (!seen.includes(openKey)) setSeen([...seen, openKey]);

  const [position] = useState(() => new Animated.Value(index));
  useEffect(() => {
    Animated.timing(position, { toValue: index, duration: 200, useNativeDriver: false }).start();
  }, [position, index]);

  return render(
    <>
      {/* The bar's underline is as wide as all names, which would widen the whole page in a phone's browser. */}
      <div style={{ overflow: 'hidden' }}>
        <MaterialTopTabBar
          {...{ state, descriptors, navigation, layout, position }}
          jumpTo={(key) => navigation.jumpTo(routes.find((route) => route.key === key)!.name)}
        />
      </div>
      <div style={{ position: 'relative', flex: 1 }}>
        {routes.map(({ key }) => (
          <div
            key={key}
            style={{
              position: 'absolute',
              inset: 0,
              display: 'flex',
              flexDirection: 'column',
              // Not "visible", which would show through a page that lies above.
              visibility: key === openKey ? 'inherit' : 'hidden',
            }}
          >
            {seen.includes(key) && descriptors[key].render()}
          </div>
        ))}
      </div>
    </>,
  );
}

export const createTopTabNavigator = createNavigatorFactory(
  TopTabNavigator,
) as typeof createMaterialTopTabNavigator;
