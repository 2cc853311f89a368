import { openAppSettings } from '@/platform/app-settings';
import { isPhysicalDevice } from '@/platform/device';
import { logFailure } from '@/platform/log';
import { notificationPermission, pushToken } from '@/platform/push';
import { settings } from '@/platform/settings';

import { getTokenApi } from './api/notification';

async function register(userId: string, onDenied?: () => void) {
  if (!isPhysicalDevice || !settings.pushProjectId) return;
  try {
    const permission = await notificationPermission();
    if (permission === 'denied') onDenied?.();
    if (permission === 'granted') void getTokenApi({ userId, token: await pushToken() });
  } catch (error) {
    logFailure('No push token', error);
  }
}

/** Tells the service where to send this device's push messages, if the user lets it. */
export const addTokenForPushNotification = (userId: string) => register(userId);

/** The same after a press on "enable": where the user had refused before, the system's settings open. */
export const addTokenForPushNotificationV2 = (userId: string) => register(userId, openAppSettings);
