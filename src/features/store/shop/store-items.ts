import { payInstance, retryPurchases } from '@/actions/purchase';
import { currentUserId, setHearts } from '@/actions/user';
import type { StoreItem } from '@/core/api/hearts-records';
import { claimMonthlyPassApi, getUserMessagesDetailApi } from '@/core/api/user';
import { BUTTON_STATUS, CODES } from '@/core/codes';
import { MESSAGES_SHOW_REDDOT } from '@/core/storage-keys';
import { timeZone } from '@/platform/time-zone';

import { markSeen, refreshDots, sayClaimLost } from '../claims';

/** The offers with the store's prices; nothing when they did not come. */
export async function loadStoreItems(): Promise<StoreItem[] | undefined> {
  markSeen(MESSAGES_SHOW_REDDOT);
  const userId = currentUserId();
  if (!userId) return undefined;
  void refreshDots();
  // Whoever misses hearts that were paid for looks here first.
  void retryPurchases();
  const { code, data } = await getUserMessagesDetailApi({ userId, userTimeZone: timeZone() });
  if (code !== 0) return undefined;
  const items = data?.details ?? [];
  await payInstance.getLocales(items);
  return items;
}

/** Claims the pass's hearts of today. Every tap may ask: the service credits a day once. */
export async function checkServer(pass: StoreItem, reload: () => Promise<void>) {
  if (pass.button_status === BUTTON_STATUS.done) return;
  const userId = currentUserId();
  const { code, data } = await claimMonthlyPassApi({ userId });
  if (code !== 0 && code !== CODES.no_reply) return;
  if (data?.kivoNum) setHearts(userId, data.kivoNum.total);
  else sayClaimLost(userId);
  await reload();
  await refreshDots();
}
