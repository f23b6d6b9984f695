import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

// Settings without a server take the page's own.
Object.assign(globalThis, { location: { origin: 'http://localhost' } });
