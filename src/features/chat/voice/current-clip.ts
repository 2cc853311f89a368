import { useSyncExternalStore } from 'react';

import { showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { playAudio, stopAudio } from '@/platform/audio';

/** The one clip that plays in the whole app. Not a context: that would draw every voice button again. */
let currentAudioId: string | null = null;
const listeners = new Set<() => void>();

function setCurrentAudioId(id: string | null) {
  currentAudioId = id;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsPlaying = (id: string) => useSyncExternalStore(subscribe, () => currentAudioId === id);

/** Always from the start; whatever played before stops. */
export function playClip(id: string, address: string) {
  setCurrentAudioId(id);
  playAudio(address, (hasFailed) => {
    stopClip(id);
    if (hasFailed) showToast({ type: 'error', text1: localize('chat.voiceErrorToast') });
  });
}

/** Leaves any other clip alone. */
export function stopClip(id: string) {
  if (currentAudioId !== id) return;
  stopAudio();
  setCurrentAudioId(null);
}
