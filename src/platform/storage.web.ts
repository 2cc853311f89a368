import type { TextStore } from './storage-types';

const disk = globalThis.localStorage;

/** The browser build is for development and tests: everything is kept as it is. */
export const storage: TextStore = {
  get: (key) => disk.getItem(key),
  set: (key, value) => disk.setItem(key, value),
  remove: (...keys) => keys.forEach((key) => disk.removeItem(key)),
  keys: () => Object.keys(disk),
  clear: () => disk.clear(),
};
