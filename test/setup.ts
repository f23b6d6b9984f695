import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// A phone without push messages.
jest.mock('#/platform/push', () => require('#/platform/push.web'));

// Settings without a server take the page's own.
Object.assign(globalThis, { location: { origin: 'http://localhost' } });
