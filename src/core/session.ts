import { AuthClient } from '@supabase/auth-js';

import { secrets } from '@/platform/secrets';
import { settings } from '@/platform/settings';

import { SUPABASE_STORAGE_KEY } from './storage-keys';
import { storedJson } from './stored-json';

/** What the hosted sign-in keeps on the device, as far as the app reads it. */
export interface StoredSession {
  access_token?: string;
  refresh_token?: string;
  token_type?: string;
}

let current = 0;

/** Rises at every sign-out. Whoever waits for a reply can see by it that the session meanwhile ended. */
export const sessionNumber = () => current;

/**
 * One client serves one session. A renewal of tokens that is still under way at the sign-out would otherwise write
 * the old session over the next one, or keep the next sign-in waiting for as long as it hangs.
 */
function openClient() {
  const own = ++current;
  // The library warns about two clients under one name; on the device the session keeps its own.
  const name = `session-${own}`;
  const onDevice = (key: string) => key.replace(name, SUPABASE_STORAGE_KEY);
  const ifCurrent = <Result>(act: () => Result) => (own === current ? act() : null);
  return new AuthClient({
    url: `${settings.authHost}/auth/v1`,
    headers: { apikey: settings.authKey, Authorization: `Bearer ${settings.authKey}` },
    storageKey: name,
    storage: {
      getItem: (key) => ifCurrent(() => secrets.get(onDevice(key))),
      setItem: (key, value) => void ifCurrent(() => secrets.set(onDevice(key), value)),
      removeItem: (key) => void ifCurrent(() => secrets.remove(onDevice(key))),
    },
    autoRefreshToken: true,
    persistSession: true,
    detectSessionInUrl: false,
    lock: (_name, _timeout, run) => run(),
  });
}

/** The hosted sign-in. Changes with each sign-out, so never keep a copy. */
export let supabase = openClient();

/** Nothing when nobody is signed in or the entry cannot be read. */
export const storedSession = () => storedJson<StoredSession>(secrets, SUPABASE_STORAGE_KEY);

/** Over at once on this device, with or without a network. The service is told in the background. */
export function endSession() {
  const token = storedSession()?.access_token;
  const ended = supabase;
  supabase = openClient();
  void ended.stopAutoRefresh();
  secrets.remove(SUPABASE_STORAGE_KEY);
  // This session only: the same person may have begun the next one before the call arrives.
  if (token) ended.admin.signOut(token, 'local').catch(() => {});
}
