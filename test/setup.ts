import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// The views of tests have no native part that could take an order, such as to show another tab.
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation'),
  dispatchCommand() {},
}));
// These ask for their native parts as soon as they are loaded.
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('@react-native-documents/picker', () => ({
  saveDocuments: jest.fn(),
  errorCodes: { OPERATION_CANCELED: 'OPERATION_CANCELED' },
}));
jest.mock('@react-native-documents/viewer', () => ({ viewDocument: jest.fn() }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({ addListener() {}, remove() {} }),
}));
jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null, Marker: () => null }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('expo/dom/internal', () => ({ WebView: () => null }));
// On a busy machine a page takes its time.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 15_000 });
  return library;
});
// Everything has the size of the screen, a row a third of it.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(600),
    measureFirstChildLayout: size(600),
    measureItemLayout: size(200),
  };
});
// A phone without push messages.
jest.mock('#/platform/push', () => require('#/platform/push.web'));

// Settings without a server take the page's own.
Object.assign(globalThis, { location: { origin: 'http://localhost' } });
