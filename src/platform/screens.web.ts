// Stands in for react-native-screens, which in a browser takes covered pages out of the layout: a list would lose its
// place there, and take its end for reached. Here they keep their size, and the navigator hides them.
export { View as Screen, View as ScreenContainer } from 'react-native';
export const screensEnabled = () => false;
