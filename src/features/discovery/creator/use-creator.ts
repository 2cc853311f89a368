/*
 * Loads a creator's profile and lays the user's latest follow wish over it, so the page shows a
 * tap before the service has answered. The loaded profile itself stays untouched; `setFollowing`
 * reports the wish, or what holds after a failure, through `setWish`. Visits, follow taps and
 * blocking go to the service from here as well.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { triggerEvent } from '@/core/analytics';
import type { CreatorProfile } from '@/core/api/creator-records';
import { blockUserApi, getUserProfileInfoApi } from '@/core/api/user';
import { CREATOR_FOLLOW, CREATOR_VIEW, CREATORPAGE_ENTRY } from '@/core/event-names';
import { sayFailed } from '@/core/toast';
import { useLoad } from '@/ui/lists/use-load';

import { followAction, isFollowed, setFollowing } from '../follow';

/** Counts from the profile as it was loaded, so that no run of taps and refusals can shift the number. */
const withFollow = (loaded: CreatorProfile, isOn: boolean): CreatorProfile => ({
  ...loaded,
  follow_status: followAction(isOn),
  follow_num: Math.max(0, (loaded.follow_num ?? 0) + Number(isOn) - Number(isFollowed(loaded))),
});

/** The profile of the creator `uid` as the user `userId` sees it, and what that user can do about them. */
export function useCreator(uid: string, userId: string, source: string | undefined) {
  // Both ids are in the key, since the follow status depends on who is looking.
  const { data, phase, reload } = useLoad({
    of: `${userId}>${uid}`,
    async load() {
      // Without a user there is nothing to ask for: null stands for that, undefined for a refused
      // request.
      if (!userId) return null;
      const reply = await getUserProfileInfoApi({ userId, targetUserId: uid });
      return reply.code === 0 ? reply.data : undefined;
    },
  });
  const loaded = data ?? undefined;
  const [wish, setWish] = useState<boolean>();
  // With 10 followers and no follow loaded, a wish of true gives 10 + 1 - 0 = 11, and taking it
  // back gives 10 + 0 - 0 = 10.
  const profile = loaded && wish !== undefined ? withFollow(loaded, wish) : loaded;

  // An effect event reads the current `source` without making it a dependency, so a changed source
  // alone reports no second visit.
  const reportEntry = useEffectEvent(() => triggerEvent(CREATORPAGE_ENTRY, { source }));
  useEffect(() => {
    if (!userId) return;
    void reportEntry();
    void triggerEvent(CREATOR_VIEW, { creatorid: uid, isSelf: userId === uid ? 'Y' : 'N' });
  }, [uid, userId]);

  const toggleFollow = () => {
    // Read from the profile with the wish in it, so a second quick tap turns the first one round.
    const isOn = !isFollowed(profile);
    void triggerEvent(CREATOR_FOLLOW, { creatorid: uid, action: followAction(isOn), source: 'creatorpage' });
    void setFollowing(uid, isOn, setWish);
  };

  const block = async () => {
    // The id to block is taken from the profile, so nothing is sent before that is loaded.
    if (!userId || !profile) return;
    const { code } = await blockUserApi({ userId, blockUserId: profile.id, action: 'block' });
    if (code !== 0) sayFailed();
  };

  return { profile, hasFailed: phase === 'failed', reload, toggleFollow, block };
}
