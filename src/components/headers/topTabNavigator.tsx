// A `.tsx` like its browser's twin: the bundler would take a `.ts` first.
export { createMaterialTopTabNavigator as createTopTabNavigator } from '@react-navigation/material-top-tabs';
