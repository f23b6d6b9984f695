module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/test'],
  // In a fresh clone the first test of a file also compiles the libraries that it needs.
  testTimeout: 60_000,
  setupFiles: ['<rootDir>/test/setup.ts'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    // From its sources, as on phones: only there animations know what they need.
    '^react-native-gesture-handler$': 'react-native-gesture-handler/src',
    '^react-native-gesture-handler/(Reanimated.*)$': 'react-native-gesture-handler/src/components/$1',
    '^expo-sqlite$': '<rootDir>/test/sqlite.ts',
    '^expo-secure-store$': '<rootDir>/test/secureStore.ts',
  },
  // Many libraries ship modern modules only, so everything but these two is compiled.
  transformIgnorePatterns: [
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};
