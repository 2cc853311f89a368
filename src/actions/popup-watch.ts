import type { ChatPopup } from '@/state/chat';
import { store } from '@/state/store';

/** Tells later whether a popup has stayed open since: closing it takes back what was pressed in it. */
export function watchPopup(popup: ChatPopup): () => boolean {
  let isOpen = true;
  const stop = store.subscribe(() => {
    isOpen = store.getState().chat.showPopups[popup];
    if (!isOpen) stop();
  });
  return () => isOpen;
}
