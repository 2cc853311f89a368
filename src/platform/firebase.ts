import { settings } from './settings';

type Vendor = typeof import('@react-native-firebase/analytics');

function connect() {
  const vendor = require('@react-native-firebase/analytics') as Vendor;
  const analytics = vendor.getAnalytics();
  return {
    // The library throws at once on a name that it does not like; here that is a rejection like any other.
    logEvent: async (name: string, params: Record<string, unknown>) =>
      vendor.logEvent(analytics, name, params),
    setUserId: (id: string) => vendor.setUserId(analytics, id),
    getAppInstanceId: () => vendor.getAppInstanceId(analytics),
  };
}

/** Firebase Analytics, or null in a build without a project file, where the library would throw. */
export const firebaseAnalytics = settings.firebaseFile ? connect() : null;
