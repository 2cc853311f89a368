import { createMMKV } from 'react-native-mmkv';

import type { TextStore } from './storage-types';

const disk = createMMKV({ id: 'kivotalk' });

/** Texts kept on the device. Reads answer at once, so what was stored is there before the first frame. */
export const storage: TextStore = {
  get: (key) => disk.getString(key) ?? null,
  set: (key, value) => disk.set(key, value),
  remove: (...keys) => keys.forEach((key) => disk.remove(key)),
  keys: () => disk.getAllKeys(),
  clear: () => disk.clearAll(),
};
