import type { ComponentType } from 'react';

import { PLATFORM, APP_VERSION, settings } from './settings';

type Vendor = typeof import('@sentry/react-native');

/** Loaded only when crash reports are set up, so that nobody else pays for it at the start. */
const vendor: Vendor | undefined = settings.sentryDsn
  ? (require('@sentry/react-native') as Vendor)
  : undefined;

/** Nobody can mend these: no network, the store's own troubles, and warnings of the audio player. */
const NOISE = [
  'Network Error',
  'Network request failed',
  'Failed to fetch',
  // What the `fetch` of the Android app says.
  'fetch failed',
  '[Expo-IAP]',
  'ExpoIap',
  '[fetchProducts]',
  'UnexpectedException',
  'expo-audio',
  'ExpoAudio',
  'has been deprecated',
];

/** Gives the event back when it is worth a report. */
export function beforeSend<Event>(event: Event, hint: { originalException?: unknown }): Event | null {
  const message = (hint.originalException as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && NOISE.some((part) => message.includes(part)) ? null : event;
}

// Before anybody names the user: the system's side of the reports takes nothing that it is told earlier.
vendor?.init({ dsn: settings.sentryDsn, sendDefaultPii: true, sampleRate: 1, beforeSend });

/** Gives the root component back, wrapped so that errors while drawing are reported too. */
export const withCrashReports = (Root: ComponentType): ComponentType => vendor?.wrap(Root) ?? Root;

export function setCrashUser(user: { id: string; email?: string } | null) {
  vendor?.setUser(user && { ...user, platform: PLATFORM, appVersion: APP_VERSION });
}
