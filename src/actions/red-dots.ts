/*
 * Refreshes the red dots of the signed-in user; two checks are dispatched without waiting, and
 * only the notification request is awaited.
 */
import { updateRedDotApi } from '@/core/api/notification';
import { updateNotificationRedDot, updatePostRemindRedDot, updateTaskRedDot } from '@/state/red-dot';
import { store } from '@/state/store';

/** Asks what is new on the community and profile tabs. */
export async function refreshRedDots({ offAfterFailure = false } = {}) {
  const { user } = store.getState().user;
  if (!user?.id) return;
  void store.dispatch(updatePostRemindRedDot(user.id));
  void store.dispatch(updateTaskRedDot(user));
  const { code, data } = await updateRedDotApi({ userId: user.id });
  // After a failure the dot keeps its state, unless `offAfterFailure` is set; missing data then
  // counts as off.
  if (code === 0 || offAfterFailure) store.dispatch(updateNotificationRedDot(data?.data ?? false));
}
