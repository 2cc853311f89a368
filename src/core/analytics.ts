import { randomUUID } from 'expo-crypto';

import { deviceModel, preferredLocales } from '@/platform/device';
import { firebaseAnalytics } from '@/platform/firebase';
import { logFailure } from '@/platform/log';
import { APP_VERSION, PLATFORM } from '@/platform/settings';

import { getCacheKivoUser } from './cached-user';
import { TrackReporter, type EventRow } from './track-queue';

/** Flat, so that every reader of the rows can make columns of them. */
export type EventParams = Record<string, string | number | boolean | null | undefined>;

const reporter = new TrackReporter();

function createEventRow(eventName: string, params: EventParams): EventRow {
  const user = getCacheKivoUser();
  return {
    eventTime: new Date().toISOString(),
    eventId: randomUUID(),
    userId: String(params.user_id ?? params.userId ?? user?.id ?? ''),
    eventName,
    platform: PLATFORM,
    regionCode: preferredLocales()[0]?.regionCode ?? '',
    appVersion: APP_VERSION,
    eventParam: {
      custom_user_id: user?.id ?? '',
      device: deviceModel,
      user_group: user?.user_group ?? '',
      ...params,
    },
  };
}

/** Tells the makers what happened. Never throws; nobody has to wait for it. */
export async function triggerEvent(
  name: string,
  params: EventParams = {},
  options: { immediate?: boolean } = {},
): Promise<void> {
  try {
    const row = createEventRow(name, params);
    firebaseAnalytics?.logEvent(name, params).catch(() => {});
    if (options.immediate === true) await reporter.sendImmediate(row);
    else reporter.enqueue(row);
  } catch {
    // What is only told to the makers must not disturb the user.
  }
}

export const track = triggerEvent;

export async function setUserId(id: string | undefined): Promise<void> {
  const client = firebaseAnalytics;
  if (!client) return;
  try {
    const known = id || (await client.getAppInstanceId());
    if (known) await client.setUserId(known);
  } catch (error) {
    logFailure('Analytics user id', error);
  }
}

export const onTrackAppExit = () => reporter.onAppExit();

/** After an account was deleted nothing of it may be sent any more. */
export const forgetEvents = () => reporter.clearQueue();
