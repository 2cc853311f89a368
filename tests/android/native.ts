/** Stand-ins for what is native on a phone. Everything above them is the real code, `src/platform` included. */
import 'react-native-gesture-handler/jestSetup';
import '@shopify/flash-list/jestSetup';

// Without a factory, Jest takes the module from a `__mocks__` folder beside the real one, or else
// derives a mock from it.
jest.mock('@/platform/storage');
jest.mock('@/platform/secrets');
// Factories call `require` themselves, because Jest moves `jest.mock` above the imports.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
// A string as component becomes a native element of that name, whose props a test can read.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: { configure() {} } }));
jest.mock('expo-crypto', () => ({ randomUUID: () => crypto.randomUUID() }));
// Enough for an import; each member is undefined.
jest.mock('expo-media-library', () => ({}));
jest.mock('expo-audio', () => ({}));

jest.mock('expo-linking', () => ({
  ...jest.requireActual('expo-linking'),
  // Only the address and the listener are replaced, the rest of the module stays real.
  createURL: (path: string) => `kivotalk://${path}`,
  addEventListener: () => ({ remove() {} }),
}));

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => {},
  getPermissionsAsync: async () => ({ granted: true, status: 'granted' }),
  getExpoPushTokenAsync: async () => ({ data: 'push-token' }),
  // Null means that no tapped notification started the app.
  getLastNotificationResponse: () => null,
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
}));

jest.mock('expo-iap', () => ({
  initConnection: async () => {},
  purchaseUpdatedListener() {},
  purchaseErrorListener() {},
  // Answers for whichever ids are asked, so no product lacks a price.
  fetchProducts: async ({ skus }: { skus: string[] }) => skus.map((id) => ({ id, displayPrice: '€1.23' })),
  getAvailablePurchases: async () => [],
}));

jest.mock('react-native-google-mobile-ads', () => ({}));
