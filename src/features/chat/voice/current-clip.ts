import { useSyncExternalStore } from 'react';

import { sayError } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { playAudio, stopAudio } from '@/platform/audio';
import { createObservable } from '@/platform/observable';

/** The one clip that plays in the whole app. Not a context: that would draw every voice button again. */
const currentAudioId = createObservable<string | null>(null);

export const useIsPlaying = (id: string) =>
  useSyncExternalStore(currentAudioId.subscribe, () => currentAudioId.get() === id);

/** Always from the start; whatever played before stops. */
export function playClip(id: string, address: string) {
  currentAudioId.set(id);
  playAudio(address, (hasFailed) => {
    stopClip(id);
    if (hasFailed) sayError(localize('chat.voiceErrorToast'));
  });
}

/** Leaves any other clip alone. */
export function stopClip(id: string) {
  if (currentAudioId.get() !== id) return;
  stopAudio();
  currentAudioId.set(null);
}
