/*
 * Unlocks, changes and deletes locked posts. Where a question is needed, the action puts it into
 * the feed's confirm and ends; PostConfirms later calls back with the user's consent. Unlocks go
 * one at a time, with unlockingId as the lock and waitingUnlock as the single waiting place, while
 * changes of different posts may run side by side in changingIds. Paid replies are merged into the
 * row now in the feed, and a successful unlock or deletion turns on the new-posts banner.
 */
import { paidCall } from '@/actions/paid-call';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { deletePostApi, refreshPostApi, unlockPostApi } from '@/core/api/post';
import { appEvents } from '@/core/app-events';
import { NO_REPLY } from '@/core/endpoint';
import { POST_UNLOCK_CLICK, POST_UNLOCK_DELETE, POST_UNLOCK_REFRESH } from '@/core/event-names';
import { POST_CHANGE_NOT_SHOW_KEY, POST_UNLOCK_NOT_SHOW_KEY } from '@/core/storage-keys';
import { withTimeout } from '@/core/timing';
import { storage } from '@/platform/storage';
import { updateAiPostInfo, type UnlockConsent } from '@/state/post';
import { store } from '@/state/store';

import { ensureQuota, hasFreeUnlock, updateFreeUnlocks } from './quota';
import { feed, findPost, replacePost, setFeed } from './rows';

/** A tap on "Free" never turns into a payment unasked: the day may have ended, or the unlock before took the last one. */
async function needsConfirm(consent: UnlockConsent) {
  // The quota has to be settled first, as hasFreeUnlock takes a missing one for none. The stored
  // tick counts for 'price' alone.
  await ensureQuota();
  return !hasFreeUnlock() && (consent === 'free' || !storage.get(POST_UNLOCK_NOT_SHOW_KEY));
}

async function unlock(postId: string) {
  // Remembered so that a reply arriving after a change of user is dropped.
  const userId = currentUserId();
  void triggerEvent(POST_UNLOCK_CLICK);
  const { code, data } = await paidCall({
    call: () => unlockPostApi({ postId }),
    balance: ({ remains }) => remains,
    failure: '',
    forget: () => store.dispatch(updateAiPostInfo(null)),
    reload: () => {
      appEvents.emit('post-refresh');
      return ensureQuota();
    },
  });
  if (code !== 0 || !data || userId !== currentUserId()) return;
  // The balance and the free count are not part of the post and must not end up in its row.
  const { remains: _, freeLeft, ...post } = data;
  updateFreeUnlocks(freeLeft);
  replacePost(postId, { ...findPost(postId), ...post });
  setFeed({ hasNewPosts: true });
}

/**
 * The default consent is fixed at the tap, from what was free then, and a waiting tap keeps it.
 */
export async function onUnlockPost(
  postId: string,
  consent: UnlockConsent = hasFreeUnlock() ? 'free' : 'price',
) {
  const { unlockingId } = feed();
  if (!findPost(postId)?.is_locked || unlockingId === postId) return;
  // A later tap overwrites the one before: with 'a' at work, 'b' and then 'c' leaves 'c'.
  if (unlockingId) return setFeed({ waitingUnlock: { postId, consent } });
  // Before the first wait, or a double tap would get through twice.
  setFeed({ unlockingId: postId });
  const mustAsk = consent !== 'confirmed' && (await needsConfirm(consent));
  // Signing out has emptied the feed.
  if (feed().unlockingId !== postId) return;
  if (mustAsk) setFeed({ confirm: { kind: 'unlock', postId } });
  else await unlock(postId);

  // Read after the work, so the last tap counts. The lock is released before the follower starts,
  // or that one would go back to waiting.
  const next = feed().waitingUnlock;
  setFeed({ unlockingId: '', waitingUnlock: null });
  if (next) setTimeout(() => void onUnlockPost(next.postId, next.consent));
}

export async function onRefreshPost(postId: string, skipConfirm = false) {
  const { unlockingId, changingIds } = feed();
  if (unlockingId === postId || changingIds.includes(postId)) return;
  if (!skipConfirm && !storage.get(POST_CHANGE_NOT_SHOW_KEY))
    return setFeed({ confirm: { kind: 'change', postId } });
  void triggerEvent(POST_UNLOCK_REFRESH);
  setFeed({ changingIds: [...changingIds, postId] });
  const { code, data } = await paidCall({
    call: () => refreshPostApi({ postId }),
    balance: ({ remains }) => remains,
    failure: '',
    // The card may stand for a post that is gone by now.
    reload: () => appEvents.emit('post-refresh'),
  });
  // Reads the ids anew, as other changes may have begun or ended meanwhile: with 'a' and 'b' at
  // work, the end of 'a' leaves 'b'.
  setFeed({ changingIds: feed().changingIds.filter((id) => id !== postId) });
  // If the reply brings another post_id, the row takes it over; replacePost still finds the row by
  // the old one.
  if (code === 0 && data) {
    const { remains: _, ...post } = data;
    replacePost(postId, { ...findPost(postId), ...post });
  }
}

export function openDeleteToast(postId: string) {
  void triggerEvent(POST_UNLOCK_DELETE);
  setFeed({ confirm: { kind: 'delete', postId } });
}

export async function onDeletePost(postId: string) {
  const { code } = await withTimeout(deletePostApi({ postId }), NO_REPLY);
  // A failed deletion leaves the card in place. After a successful one, useFeed hears the event
  // and removes the row.
  if (code !== 0) return;
  appEvents.emit('post-delete', { postId });
  setFeed({ hasNewPosts: true });
}
