import { logFailure } from '@/platform/log';
import { storage } from '@/platform/storage';

const keysOf = (key: string) => [`cache_${key}`, `expire_time_${key}`] as const;

/** Keeps a value on the device for `lifetime` milliseconds. */
export function setCache(key: string, value: unknown, lifetime = 60_000) {
  const [valueKey, endKey] = keysOf(key);
  try {
    storage.set(valueKey, JSON.stringify(value));
    storage.set(endKey, JSON.stringify(Date.now() + lifetime));
  } catch (error) {
    logFailure('setCache', error);
  }
}

/** The value while it lives, else null. An end that cannot be read never comes. */
export function getCache(key: string): unknown {
  try {
    const [value, end] = keysOf(key).map((name) => storage.get(name));
    if (!value || !end) return null;
    if (!(Number.parseInt(end, 10) < Date.now())) return JSON.parse(value);
    removeCache(key);
  } catch (error) {
    logFailure('getCache', error);
  }
  return null;
}

const removeCache = (key: string) => storage.remove(...keysOf(key));
