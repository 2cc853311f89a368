/*
 * Turns the checked messages into one poster picture and saves it to the gallery or shares it.
 * Both actions check the count first, then go through savePoster, which has the poster made,
 * downloads it and ends the selection. The messages come from the selection itself, so it has to
 * last until createPoster has read them.
 */
import { triggerEvent } from '@/core/analytics';
import { createPosterApi } from '@/core/api/user';
import { fillAvatar } from '@/core/default-avatar';
import { downloadManager } from '@/core/download-manager';
import { MULTISELECT_SAVEPHOTO, MULTISELECT_SHARE } from '@/core/event-names';
import { shareImage } from '@/core/share-image';
import { sayError, showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { store } from '@/state/store';

import type { ChatSession } from './chat-session';
import { checkedMessages, toCancleCheckMode } from './selection';

/**
 * Both limits are allowed counts: 3 and 20 messages pass, 2 and 21 do not.
 */
export const FEWEST_FOR_POSTER = 3;
export const MOST_FOR_POSTER = 20;

/** The selected messages as one picture: its address, or nothing when none could be made. */
async function createPoster(isDarkTheme: boolean): Promise<string | undefined> {
  const { role, user } = store.getState();
  const faces = {
    role_avatar_full: fillAvatar(role.roleInfo?.role_avatar_full),
    user_avatar_full: fillAvatar(user.user?.user_avatar_full),
  };
  const lists = checkedMessages().map((message) => ({ ...message, ...faces }));
  const { data } = await createPosterApi({ lists, type: 'chat-history', isDarkTheme });
  return data?.url;
}

/**
 * Shows the error itself, so callers just return. The selection stays, and the user can correct
 * it.
 */
function hasRightCount(): boolean {
  const count = checkedMessages().length;
  if (count < FEWEST_FOR_POSTER)
    sayError(localize('chat.messageMinLengthErrorToast', { MYCODE: FEWEST_FOR_POSTER }));
  else if (count > MOST_FOR_POSTER)
    sayError(localize('chat.messageMaxLengthErrorToast', { MYCODE: MOST_FOR_POSTER }));
  else return true;
  return false;
}

/** The poster as a picture on this device, or nothing. The selection ends either way. */
async function savePoster(session: ChatSession, isDarkTheme: boolean) {
  session.setPage({ working: true });
  try {
    const url = await createPoster(isDarkTheme);
    return url ? await downloadManager.download(url, { saveToGallery: true }) : undefined;
  } catch {
    return undefined;
  } finally {
    // Runs after a failure too; otherwise the page would stay covered by the working layer.
    toCancleCheckMode();
    session.setPage({ working: false });
  }
}

export async function onDownload(session: ChatSession, isDarkTheme: boolean) {
  void triggerEvent(MULTISELECT_SAVEPHOTO);
  if (!hasRightCount()) return;
  const picture = await savePoster(session, isDarkTheme);
  // A picture alone is not enough here: the download can give a file that did not reach the
  // gallery.
  if (picture?.saved) showToast({ type: 'success', text1: localize('chat.downloadSuccessToast') });
  else sayError(localize('chat.downloadErrorToast'));
}

export async function onShare(session: ChatSession, isDarkTheme: boolean) {
  void triggerEvent(MULTISELECT_SHARE);
  if (!hasRightCount()) return;
  const picture = await savePoster(session, isDarkTheme);
  // Sharing needs only the file's uri, so it goes ahead whether or not the gallery took the
  // picture.
  if (picture) await shareImage(picture.uri);
}
