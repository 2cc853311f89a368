/*
 * Keeps texts in a Map behind the TextStore interface. Importers share one instance, so entries
 * stay until removed or cleared.
 */
import type { TextStore } from '../storage-types';

/** Tests have no native store. */
function memory(): TextStore {
  const texts = new Map<string, string>();
  return {
    get: (key) => texts.get(key) ?? null,
    set: (key, value) => void texts.set(key, value),
    remove: (...keys) => keys.forEach((key) => texts.delete(key)),
    keys: () => [...texts.keys()],
    clear: () => texts.clear(),
  };
}

export const storage = memory();
