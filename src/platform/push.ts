import {
  AndroidImportance,
  getExpoPushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';

import { settings } from './settings';

/** Asks for the right to show notifications unless it is there already. */
export async function notificationPermission(): Promise<'granted' | 'denied' | 'undetermined'> {
  // Android asks nothing before a channel exists.
  await setNotificationChannelAsync('default', { name: 'Kivotalk', importance: AndroidImportance.DEFAULT });
  const known = await getPermissionsAsync();
  return (known.granted ? known : await requestPermissionsAsync()).status;
}

/** Where the push service reaches this device. */
export const pushToken = async (): Promise<string> =>
  (await getExpoPushTokenAsync({ projectId: settings.pushProjectId })).data;
