/*
 * Plays an advertisement and credits the hearts earned with it. The returned function starts it;
 * once it is earned, flushPage credits the hearts, reloads the list and tells the result only
 * after the advertisement has closed. The closing ref joins the two paths by holding the promise
 * of the latest show.
 */
import { useRef } from 'react';

import { currentUserId, setHearts } from '@/actions/user';
import { sendAdErrorApi } from '@/core/api/ads';
import { checkAdCallback } from '@/core/api/user';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { describeFailure } from '@/core/reports';
import { withTimeout } from '@/core/timing';
import { showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { settings } from '@/platform/settings';
import { store } from '@/state/store';
import { useAd } from '@/ui/use-ad';
import { useBusy } from '@/ui/use-busy';

import { sayClaimLost, sayClaimError } from '../claims';
import { ERROR_MESSAGES } from '../constants';

/** Never repeated by itself: the call has no id, so it could credit twice. */
async function creditAd() {
  const userId = currentUserId();
  const reply = await withTimeout(checkAdCallback({ key: settings.adClaimKey, userId }), NO_REPLY);
  // Read after the reply, so that changes made during the wait are kept: the reply holds an
  // increment, not a total. With 40 hearts and a claimNum of '5' the result is 45; a missing or
  // unreadable claimNum adds 0.
  const hearts = store.getState().user.user?.messages ?? 0;
  if (reply.code === 0) setHearts(userId, hearts + (Number(reply.data?.claimNum) || 0));
  return reply;
}

/** Gives the function that plays an advertisement for hearts. `reload` runs after each credit. */
export function useRewardedAd(reload: () => void): () => void {
  const closing = useRef<Promise<boolean>>(undefined);
  const [, run] = useBusy();

  async function flushPage() {
    const reply = await creditAd();
    reload();
    // Behind the advertisement nobody would see the toast.
    await closing.current;
    if (reply.code === CODES.no_reply) return sayClaimLost(currentUserId());
    if (reply.code !== 0) return sayClaimError(ERROR_MESSAGES.CHECK_TASK);
    showToast({ type: 'success', text1: reply.data?.msg || localize('messages.reward.success') });
  }

  const show = useAd('rewarded', {
    onEarned: () => void flushPage(),
    onError: (error) => void sendAdErrorApi({ msg: `${currentUserId()}==${describeFailure(error)}` }),
  });

  return () =>
    run(async () => {
      // Stored before it is awaited, so that flushPage can wait for the same promise while the
      // advertisement is still open.
      closing.current = show();
      if (!(await closing.current)) sayClaimError(localize('messages.noAds'));
    });
}
