module.exports = {
  preset: 'jest-expo',
  // Jest 29 throughout: in the browser of Jest 30, which the preset brings along, React Native can't set its `window`.
  testEnvironment: '@react-native/jest-preset/jest/react-native-env.js',
  // Animations as browsers have them: tests lack their native part.
  resolver: 'react-native-reanimated/jest/resolver.js',
  roots: ['<rootDir>/src', '<rootDir>/test'],
  // Tests of whole panels take 2 GB each; bundles are built beside them.
  maxWorkers: '50%',
  workerIdleMemoryLimit: '700MB',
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
