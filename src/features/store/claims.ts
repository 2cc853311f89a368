/** What all ways of claiming hearts share. */
import { currentUserId, refreshPlan } from '@/actions/user';
import { sayError } from '@/core/toast';
import { logFailure } from '@/platform/log';
import { storage } from '@/platform/storage';
import { updateTaskRedDot } from '@/state/red-dot';
import { store } from '@/state/store';

import { ERROR_MESSAGES } from './constants';

/** The dots on both tabs of the page. */
export async function refreshDots() {
  const { user } = store.getState().user;
  if (user) await store.dispatch(updateTaskRedDot(user));
}

/** Ends the dot that a tab carries until its first visit. A full device must not keep the tab from loading. */
export function markSeen(key: string) {
  try {
    storage.set(key, 'Y');
  } catch (error) {
    logFailure(key, error);
  }
}

/** The end of a session fails all calls that are on their way; the login screen need not hear of them. */
export function sayClaimError(text1: string) {
  if (currentUserId()) sayError(text1);
}

/** After a claim without a reply. The service may have credited it all the same. */
export function sayClaimLost(userId: string) {
  sayClaimError(ERROR_MESSAGES.CHECK_TASK);
  void refreshPlan(userId);
}
