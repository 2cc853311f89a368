import { useSyncExternalStore } from 'react';

import type { UpdateInfo } from '@/core/api/prompts';
import { createObservable } from '@/platform/observable';

import { UpdateModal } from './update-modal';

export const forcedUpdate = createObservable<UpdateInfo | undefined>(undefined);

/** Stands outside the screens, so that it covers whichever is in front. */
export function ForcedUpdate() {
  const info = useSyncExternalStore(forcedUpdate.subscribe, forcedUpdate.get);
  return info ? <UpdateModal info={info} /> : null;
}
