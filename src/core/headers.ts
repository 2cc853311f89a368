/*
 * Builds the request headers from the cached user, the stored session, facts about the device and
 * the page addresses kept in storage. Values may be null or undefined while the map is put
 * together; the last step drops those and passes the rest through `sendable`, so the caller gets
 * strings only.
 */
import { randomUUID } from 'expo-crypto';

import { currentLocale } from '@/i18n/translator';
import { deviceModel, osVersion, preferredLocales } from '@/platform/device';
import { APP_VERSION, PLATFORM, settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { timeZone } from '@/platform/time-zone';

import { getCacheKivoUser } from './cached-user';
import { getCurrentPageUrl, getRefererPageUrl } from './page-path';
import { storedSession } from './session';
import { APP_AUTH_METHOD, APP_CLIENT_UNIQUE_KEY } from './storage-keys';

/** Who calls, from which device and page. Made anew for every call; a header without a value is left out. */
export function createDefaultHeaders(): Record<string, string> {
  const user = getCacheKivoUser();
  const session = storedSession();
  // Only the first preferred locale counts. With an empty list `locale` is undefined, and the
  // region and language headers are left out.
  const [locale] = preferredLocales();
  const headers: Record<string, string | null | undefined> = {
    'Content-Type': 'application/json',
    'App-Version': APP_VERSION,
    'User-device': deviceModel,
    'OS-Version': osVersion,
    'Send-Time': String(Date.now()),
    'Request-Id': randomUUID(),
    Platform: PLATFORM,
    TimeZone: timeZone(),
    secret: settings.clientSecret,
    'App-Language': currentLocale(),
    'Region-Code': locale?.regionCode,
    'Device-Language': locale?.languageCode,
    'App-Client-Key': storage.get(APP_CLIENT_UNIQUE_KEY) ?? user?.user_email ?? user?.id,
    'App-Auth-Method': storage.get(APP_AUTH_METHOD),
    'Authorization-Token': session?.access_token ?? '',
    'Refresh-Token': session?.refresh_token ?? '',
    'Token-Type': session?.token_type ?? '',
    'Page-Url': `APP:${getCurrentPageUrl()}`,
    'Referer-Page-Url': `APP:${getRefererPageUrl()}`,
  };
  // Null and undefined become an empty list and vanish in `flatMap`. An empty string stays, so
  // without a session the three token headers are still sent, empty. `sendable` turns "é" into
  // "%C3%A9" and leaves ASCII text as it is.
  return Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) =>
      typeof value === 'string' ? [[name, sendable(value)]] : [],
    ),
  );
}

/** A header takes plain Latin letters only: one device name in Chinese would otherwise fail every call. */
const sendable = (value: string) => value.replace(/[^\x20-\x7e]+/g, encodeURIComponent);
