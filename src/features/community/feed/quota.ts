/*
 * Keeps the count of free unlocks for one user and one local day, and turns it into the price on a
 * locked card. ensureQuota does nothing when the stored day is today; otherwise it starts a check
 * or joins the one under way. Replies to unlocks bring the count up to date through
 * updateFreeUnlocks. A missing quota counts as no free unlock.
 */
import { currentUserId } from '@/actions/user';
import { checkAiPostFreeApi } from '@/core/api/post';
import { USER_CREATE_POST_UNLOCK_COST_HEART_NUM, type AiPostInfo } from '@/core/api/post-records';
import { dealDiscount20 } from '@/core/discount';
import { NO_REPLY } from '@/core/endpoint';
import { WELCOME_GIFT_SHOW } from '@/core/storage-keys';
import { withTimeout } from '@/core/timing';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { useAppSelector } from '@/state/hooks';
import { updateAiPostInfo } from '@/state/post';
import { store } from '@/state/store';
import { freeQuota, type Price } from '@/ui/price-tag';

import { localDay } from '../use-today';
import { feed, setFeed } from './rows';

export const hasFreeUnlock = () => (feed().aiPostInfo?.freeLeft ?? 0) > 0;

/** The welcome gift shows once for each of its days on a device. */
function offerGift({ freeDay }: AiPostInfo) {
  // Each freeDay has a key of its own, so day 1 is offered even after day 0 was; -1 offers
  // nothing.
  const key = `${WELCOME_GIFT_SHOW}_${freeDay}`;
  if (freeDay === -1 || storage.get(key) === key) return;
  storage.set(key, key);
  setFeed({ isGiftDue: true });
}

async function checkAiPostFree(userId: string, day: string) {
  // Emptied before asking, so that no card says "Free" on an old count in the meantime.
  store.dispatch(updateAiPostInfo(null));
  const { code, data } = await withTimeout(checkAiPostFreeApi(), NO_REPLY);
  // A failure leaves the quota empty, so the next ensureQuota asks again.
  if (code !== 0 || !data || userId !== currentUserId()) return;
  store.dispatch(updateAiPostInfo({ ...data, day }));
  offerGift(data);
}

/**
 * Checks under way, by user and day, so that callers at the same time share one request.
 */
const checks = new Map<string, Promise<unknown>>();

/** Asks for today's free unlocks unless they are known. Yesterday's are dropped at once: "Free" must be true. */
export async function ensureQuota() {
  const [userId, day] = [currentUserId(), localDay()];
  if (feed().aiPostInfo?.day === day) return;
  const key = `${userId} ${day}`;
  if (!checks.has(key))
    checks.set(
      key,
      checkAiPostFree(userId, day).finally(() => checks.delete(key)),
    );
  await checks.get(key);
}

/** Takes over the count of an unlock's reply. Without a count, or a quota to put it in, it asks anew. */
export function updateFreeUnlocks(freeLeft?: number) {
  const quota = feed().aiPostInfo;
  if (quota && quota.freeLeft === freeLeft) return;
  // A quota of today that is kept satisfies the ensureQuota below; null makes it ask.
  store.dispatch(updateAiPostInfo(quota && freeLeft !== undefined ? { ...quota, freeLeft } : null));
  void ensureQuota();
}

export function freeLabel(word: string, { freeLeft, freeDay, freeLimits }: AiPostInfo) {
  if (!(freeLeft > 0)) return undefined;
  // With limits [5, 3, 2], day 1 gives 3, while -1 finds none and leaves the bare word.
  const limit = freeLimits?.[freeDay ?? 0];
  return limit ? freeQuota(word, freeLeft, limit) : word;
}

export function useUnlockPrice(): Price {
  const localize = useLocalize();
  const quota = useAppSelector(({ post }) => post.aiPostInfo);
  const group = useAppSelector(({ user }) => user.user?.newyear_group);
  return {
    cost: dealDiscount20(USER_CREATE_POST_UNLOCK_COST_HEART_NUM, group),
    free: quota ? freeLabel(localize('createPost.free'), quota) : undefined,
    isDiscounted: !!quota && group === 'B',
  };
}
