import { forgetEvents } from '@/core/analytics';
import { deleteUserApi } from '@/core/api/user';
import { CODES } from '@/core/codes';
import { leaveToLogin } from '@/core/navigation';
import { endSession, storedSession } from '@/core/session';
import {
  APP_AUTH_METHOD,
  APP_CLIENT_UNIQUE_KEY,
  CHAT_PREFIX,
  KIVOTALK_USER_INFO_KEY,
  UNSENT_ONBOARDING,
} from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { resetStore, saveStore, store } from '@/state/store';
import { setIsLogout } from '@/state/user';

/** "chosen": by the user. "refused": the service no longer knows the session. "deleted": the account is gone. */
export type SignOutReason = 'chosen' | 'refused' | 'deleted';

/** A failing step must not keep the others from running: whoever signs out is signed out. */
function attempt(...steps: (() => void)[]) {
  for (const step of steps) {
    try {
      step();
    } catch {
      // The next step is worth trying all the same.
    }
  }
}

/** Unsent texts, and marks that carry the user's id in their names. */
function personalKeys(userId: string | undefined) {
  const beginnings = [CHAT_PREFIX, ...(userId ? [`${userId}_`] : [])];
  return storage.keys().filter((key) => beginnings.some((beginning) => key.startsWith(beginning)));
}

/** Whose deletion was sent and not refused. If its reply is lost, the end of the session is all that tells of it. */
let deleting: string | undefined;

/** Tells whether the user is signed out now. While the account lives on, everything on the device stays as well. */
export async function deleteAccount(userId: string): Promise<boolean> {
  deleting = userId;
  const { code } = await deleteUserApi({ userId });
  if (code === 0) signOut('deleted');
  if (code !== CODES.no_reply) deleting = undefined;
  return store.getState().user.user?.id !== userId;
}

/** The one way out, over in a moment, with or without a network. */
export function signOut(given: SignOutReason = 'chosen') {
  const userId = store.getState().user.user?.id;
  const reason = given === 'refused' && deleting && deleting === userId ? 'deleted' : given;
  deleting = undefined;
  attempt(
    // Where nobody is signed in, somebody may be about to be.
    () => (userId || storedSession()) && endSession(),
    () => store.dispatch(setIsLogout(true)),
    leaveToLogin,
    () => storage.remove(KIVOTALK_USER_INFO_KEY, UNSENT_ONBOARDING),
    () => storage.remove(...personalKeys(userId)),
    // Who signs in here next is most likely the same person: the service may want to know how they did it before.
    () => reason !== 'chosen' && storage.remove(APP_CLIENT_UNIQUE_KEY, APP_AUTH_METHOD),
    () => reason === 'deleted' && forgetEvents(),
    () => store.dispatch(resetStore()),
    saveStore,
    // Of an account that is gone nothing stays, down to the notices it has seen.
    () => reason === 'deleted' && storage.clear(),
  );
}
