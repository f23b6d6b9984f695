import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// It asks for its native part as soon as it is loaded.
jest.mock('@react-native-documents/viewer', () => ({ viewDocument: jest.fn() }));
// A phone without push messages.
jest.mock('#/platform/push', () => require('#/platform/push.web'));

// Settings without a server take the page's own.
Object.assign(globalThis, { location: { origin: 'http://localhost' } });
