import { getUserInfoApi, getUserMealApi, getUserProfileInfoApi } from '@/core/api/user';
import type { UserInfo } from '@/core/cached-user';
import { store } from '@/state/store';
import { updateUser } from '@/state/user';

/**
 * Lays fields over the record as it stands NOW, and only while that person is signed in. Whoever writes back a
 * record that was read before a call undoes what changed meanwhile.
 */
export function patchUser(userId: string, fields: Partial<UserInfo>) {
  const { user } = store.getState().user;
  if (user && user.id === userId) store.dispatch(updateUser({ ...user, ...fields, id: userId }));
}

/** The balance that a reply brought. A reply without one changes nothing. */
export function setHearts(userId: string, total: unknown) {
  const messages = total === null || total === '' ? NaN : Number(total);
  if (Number.isFinite(messages)) patchUser(userId, { messages });
}

/** Reads the signed-in person anew. Only a complete answer counts; tells whether there was one. */
export async function refreshAppUser(): Promise<boolean> {
  const userId = store.getState().user.user?.id;
  if (!userId) return false;
  const replies = await Promise.all([
    getUserMealApi({ userId }),
    getUserInfoApi({ userId }),
    getUserProfileInfoApi({ userId, targetUserId: userId }),
  ]);
  if (replies.some(({ code }) => code !== 0)) return false;
  patchUser(userId, Object.assign({}, ...replies.map(({ data }) => data)) as Partial<UserInfo>);
  return true;
}
