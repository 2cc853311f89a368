import type { TextStore } from '@/platform/storage-types';

/** What is kept as JSON under that key. A broken entry counts as none; the shape is the caller's to check. */
export function storedJson<Value>(store: TextStore, key: string): Value | null {
  try {
    return JSON.parse(store.get(key) ?? 'null') as Value | null;
  } catch {
    return null;
  }
}
