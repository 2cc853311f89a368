/** Babel is called as the bundler calls it, so that tests run what the React Compiler makes of a component. */
const caller = { name: 'metro', bundler: 'metro', platform: 'android', supportsReactCompiler: true };

/** Jest has no `import()` of its own. */
const babel = ['babel-jest', { caller, plugins: ['@babel/plugin-transform-dynamic-import'] }];

/** Unit tests stand beside the code; of `tests/`, all but `android` belongs to the browser journeys. */
module.exports = {
  preset: 'jest-expo/android',
  // A module is compiled at its first use, which may be inside a test.
  testTimeout: 30_000,
  roots: ['<rootDir>/src', '<rootDir>/service', '<rootDir>/tests/android'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
    // The source, as Metro takes it: the built file's worklets cannot be compiled again.
    '^react-native-gesture-handler/ReanimatedSwipeable$':
      'react-native-gesture-handler/src/components/ReanimatedSwipeable',
  },
  transform: { '\\.[jt]sx?$': babel, '\\.mjs$': babel },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@shopify/flash-list|lucide|marked|htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities|fflate|immer|react-redux|standard-navigation|socket.io-client|engine.io-client))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
