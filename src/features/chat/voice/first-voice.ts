import { triggerEvent } from '@/core/analytics';
import { FIRSTVOICE_GUIDE } from '@/core/event-names';
import { SHOW_VOICE_TOAST } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { updateShowVoiceToast } from '@/state/chat';
import { store } from '@/state/store';

/** Nobody pays for a voice before having been told its price: the first press on a device only tells it. */
export function knowsVoicePrice(): boolean {
  if (storage.get(SHOW_VOICE_TOAST)) return true;
  void triggerEvent(FIRSTVOICE_GUIDE);
  store.dispatch(updateShowVoiceToast(true));
  return false;
}

export function closeVoiceToast() {
  storage.set(SHOW_VOICE_TOAST, 'Y');
  store.dispatch(updateShowVoiceToast(false));
}
