module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src'],
  setupFiles: ['<rootDir>/test/setup.ts'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    '^expo-sqlite$': '<rootDir>/test/sqlite.ts',
    '^expo-secure-store$': '<rootDir>/test/secureStore.ts',
  },
  // Many libraries ship modern modules only, so everything but these two is compiled.
  transformIgnorePatterns: [
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};
