/** Babel is called as the bundler calls it, so that tests run what the React Compiler makes of a component. */
const caller = { name: 'metro', bundler: 'metro', platform: 'android', supportsReactCompiler: true };

/** Unit tests stand beside the code; `tests/` belongs to the browser journeys. */
module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/service'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1' },
  transform: { '\\.[jt]sx?$': ['babel-jest', { caller }], '\\.mjs$': ['babel-jest', { caller }] },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@shopify/flash-list|lucide|marked|htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities|fflate|immer|react-redux|standard-navigation|socket.io-client|engine.io-client))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
