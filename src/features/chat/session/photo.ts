import { triggerEvent } from '@/core/analytics';
import { PLUS_SENDPICTURE } from '@/core/event-names';
import { NO_CROP, pickImage } from '@/core/pick-image';
import { uploadApi } from '@/core/upload';
import type { PickedImage } from '@/platform/image-picker';

import type { ChatSession } from './chat-session';

let isPicking = false;

/** Picks a picture for the next message and uploads it at once. Tells whether the library was opened. */
export function pickPhoto(session: ChatSession): boolean {
  if (isPicking) return false;
  isPicking = true;
  const done = () => void (isPicking = false);
  void triggerEvent(PLUS_SENDPICTURE);
  void pickImage({
    options: NO_CROP,
    success: (image) => {
      done();
      return upload(session, image);
    },
    complete: done,
  });
  return true;
}

async function upload(session: ChatSession, image: PickedImage) {
  session.setPage({ photo: { image } });
  session.focusInput();
  const storedPath = await uploadApi('chat_images', image)
    .then(({ data }) => data.fullPath)
    .catch(() => undefined);
  // Another picture, picked meanwhile, has an upload of its own.
  if (session.page.photo?.image === image)
    session.setPage({ photo: storedPath ? { image, storedPath } : null });
}

export function deleteImage(session: ChatSession) {
  if (session.page.photo?.storedPath) session.setPage({ photo: null });
}
