import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { logFailure } from './log';

/** Asks whether the app may follow the user across other apps. The answer belongs to the system alone. */
export async function requestTrackingPermission() {
  try {
    await requestTrackingPermissionsAsync();
  } catch (error) {
    logFailure('Error requesting tracking permissions', error);
  }
}
