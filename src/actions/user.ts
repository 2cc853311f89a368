import { getUserInfoApi, getUserMealApi, getUserProfileInfoApi } from '@/core/api/user';
import type { UserInfo } from '@/core/cached-user';
import { NO_REPLY } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';
import { updateShowMsgLimitPopup } from '@/state/chat';
import { store } from '@/state/store';
import { selectUserId, updateUser } from '@/state/user';

/** Empty while nobody is signed in. */
export const currentUserId = () => selectUserId(store.getState());

/**
 * Lays fields over the record as it stands NOW, and only while that person is signed in. Whoever writes back a
 * record that was read before a call undoes what changed meanwhile.
 */
export function patchUser(userId: string, fields: Partial<UserInfo>) {
  const { user } = store.getState().user;
  if (!user || user.id !== userId) return;
  store.dispatch(updateUser({ ...user, ...fields, id: userId }));
  // However the hearts arrived, "No hearts left" is over. It may still be waiting behind another popup.
  if (Number(fields.messages) > (user.messages ?? 0)) store.dispatch(updateShowMsgLimitPopup(false));
}

/** The balance that a reply brought. A reply without one changes nothing. */
export function setHearts(userId: string, total: unknown) {
  const messages = total === null || total === '' ? NaN : Number(total);
  if (Number.isFinite(messages)) patchUser(userId, { messages });
}

/** What changed since `before` (hearts spent, a name saved) is newer than a reply that was asked for then. */
function takeOver(before: UserInfo, fields: Partial<UserInfo>) {
  const now = store.getState().user.user;
  const isUntouched = (name: keyof UserInfo) => now?.[name] === before[name];
  const untouched = Object.entries(fields).filter(([name]) => isUntouched(name as keyof UserInfo));
  patchUser(before.id, Object.fromEntries(untouched));
}

/** Reads plan and balance anew, while that person is signed in. */
export async function refreshPlan(userId: string) {
  const { user } = store.getState().user;
  if (user?.id !== userId) return;
  const { code, data } = await withTimeout(getUserMealApi({ userId }), NO_REPLY);
  if (code !== 0 || !data) return;
  // Hearts came or went meanwhile, and nobody knows whether this answer counts them.
  if (store.getState().user.user?.messages !== user.messages) return refreshPlan(userId);
  takeOver(user, data);
}

/** Reads the signed-in person anew. Only a complete answer counts. Tells how much of it came. */
export async function refreshAppUser(): Promise<'all' | 'part' | 'nothing'> {
  const { user } = store.getState().user;
  if (!user) return 'nothing';
  const userId = user.id;
  const replies = await Promise.all([
    getUserMealApi({ userId }),
    getUserInfoApi({ userId }),
    getUserProfileInfoApi({ userId, targetUserId: userId }),
  ]);
  if (replies.some(({ code }) => code !== 0))
    return replies.some(({ code }) => code === 0) ? 'part' : 'nothing';
  const fields = Object.assign({}, ...replies.map(({ data }) => data)) as Partial<UserInfo>;
  takeOver(user, fields);
  return 'all';
}
