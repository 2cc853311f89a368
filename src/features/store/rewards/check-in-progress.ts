import { currentUserId, setHearts } from '@/actions/user';
import type { CheckInProgress } from '@/core/api/hearts-records';
import { checkContinuousLoginApi, getContinuousLoginStatusApi } from '@/core/api/user';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';
import { updateDailyTasks } from '@/state/daily';
import { store } from '@/state/store';

import { refreshDots, sayClaimError } from '../claims';
import { ERROR_MESSAGES } from '../constants';

/** The last day of a run brings twice the hearts. */
export const LAST_DAY = 6;

/** Taken before a call: a reply that comes just after midnight still speaks of yesterday. */
const whoAndWhen = () => `${currentUserId()} ${new Date().toDateString()}`;

/** The statuses are those of this user and of today. */
export function areCurrent() {
  const { isLoaded, loadedFor } = store.getState().daily;
  return isLoaded && loadedFor === whoAndWhen();
}

const keep = (progress: CheckInProgress | null, loadedFor: string) =>
  store.dispatch(updateDailyTasks(progress?.loginStatus ?? [], loadedFor));

async function readDays() {
  const [userId, asked] = [currentUserId(), whoAndWhen()];
  const reply = await getContinuousLoginStatusApi({ userId });
  if (reply.code === 0) keep(reply.data, asked);
  return reply;
}

async function readDaysAndBalance() {
  const before = store.getState().user.user;
  const { code, data } = await readDays();
  // Hearts that were won meanwhile are newer than those in the reply.
  if (code === 0 && before && store.getState().user.user?.messages === before.messages)
    setHearts(before.id, data?.total ?? 0);
}

/** The row's own load; once for each user and day. */
export async function fetchProgress() {
  if (!areCurrent()) await readDaysAndBalance();
}

/** The load of a refresh, which leaves the balance alone. */
export async function refreshProgress() {
  if (!areCurrent() && (await readDays()).code === CODES.no_reply)
    sayClaimError(ERROR_MESSAGES.FETCH_PROGRESS);
}

/** Claims the day at that position. */
export async function checkProgress(index: number) {
  const [userId, asked] = [currentUserId(), whoAndWhen()];
  const taskType = index === LAST_DAY ? 'daily_login_100' : 'daily_login_50';
  const { code, data } = await withTimeout(checkContinuousLoginApi({ userId, taskType }), NO_REPLY);
  if (code === 0) {
    keep(data, asked);
    setHearts(userId, data?.total ?? 0);
  } else {
    // It may have been claimed on another device, or by this very call.
    void readDaysAndBalance();
  }
  await refreshDots();
}
