import { Platform } from 'react-native';

import { settings } from '@/platform/settings';

const THIS_MACHINE = ['localhost', '127.0.0.1'];
const BROKEN_ESCAPE = /%(?![\da-f]{2})/i;

function parsed(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

const isListed = ({ host }: URL) => settings.trustedHosts.includes(host);

function isSafe(url: URL): boolean {
  if (url.protocol !== 'http:') return url.protocol === 'https:';
  // A development build on a phone reaches the local service under the computer's address.
  if (__DEV__ && isListed(url)) return true;
  return (__DEV__ || Platform.OS === 'web') && THIS_MACHINE.includes(url.hostname);
}

/**
 * Anybody can open the route from outside. Gives the address as it was understood here, so that the web view
 * cannot read another host out of it; empty for one that is not to be loaded.
 */
export function loadableAddress(given = ''): string {
  const url = BROKEN_ESCAPE.test(given) ? undefined : parsed(given);
  return url && isSafe(url) ? url.href : '';
}

/** Whether that page may know who is looking, and may report back. */
export function isTrusted(address: string): boolean {
  const url = parsed(address);
  return !!url && isSafe(url) && isListed(url);
}
