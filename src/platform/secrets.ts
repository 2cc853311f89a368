import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';

import { logFailure } from './log';
import { storage } from './storage';
import type { TextStore } from './storage-types';

const KEY_NAME = 'kivotalk-store-key';

let sealed: MMKV | undefined;

/** A key store that was damaged fails for good: with a new key the user can at least sign in again. */
function keptKey() {
  try {
    return SecureStore.getItem(KEY_NAME);
  } catch (error) {
    logFailure('The key of the sealed store is lost', error);
    return null;
  }
}

/** Opened at the first use. The key stays in the system's key store; the cipher takes 32 characters. */
function open(): MMKV {
  if (sealed) return sealed;
  let key = keptKey();
  if (!key) {
    key = btoa(String.fromCharCode(...getRandomBytes(24)));
    SecureStore.setItem(KEY_NAME, key);
  }
  return (sealed = createMMKV({ id: 'kivotalk-sealed', encryptionKey: key, encryptionType: 'AES-256' }));
}

/** Like `storage`, but encrypted: the sign-in session lives here. */
export const secrets: TextStore = {
  get(key) {
    const value = open().getString(key);
    if (value !== undefined) return value;
    // Earlier versions kept the session as plain text: take it over once.
    const plain = storage.get(key);
    if (plain === null) return null;
    open().set(key, plain);
    storage.remove(key);
    return plain;
  },
  set: (key, value) => open().set(key, value),
  remove(...keys) {
    storage.remove(...keys);
    keys.forEach((key) => open().remove(key));
  },
  keys: () => open().getAllKeys(),
  clear: () => open().clearAll(),
};
