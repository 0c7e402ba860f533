// Runs the tests on Expo's Android preset, after `jest.setup.ts` has put its mocks in place. An
// import of `@/core/state` resolves to `<rootDir>/core/state`. Packages named in the lookahead of
// `transformIgnorePatterns` are compiled; others in node_modules load as they are.
module.exports = {
  preset: 'jest-expo/android',
  // The first test of a file also compiles what it loads.
  testTimeout: 30_000,
  setupFiles: ['./jest.setup.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/android/', '/dist/', '/.cache/'],
  modulePathIgnorePatterns: [
    '<rootDir>/platform/[^/]+/__mocks__',
    '<rootDir>/dist',
    '<rootDir>/.cache',
    '<rootDir>/android',
  ],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|react-redux|@reduxjs|immer|redux-persist|@shopify/flash-list|@noble|@native-html|stringify-entities|character-entities-.*|hono|@hono)/?)',
  ],
};
