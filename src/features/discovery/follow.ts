import { toggleOnServer } from '@/actions/optimistic';
import { currentUserId } from '@/actions/user';
import type { CreatorProfile } from '@/core/api/creator-records';
import { followUserApi } from '@/core/api/user';
import { sayRefused } from '@/core/toast';

/** Also the values of `follow_status`: "follow" means that the viewer follows. */
export const FOLLOW_ACTION_MAP = { follow: 'follow', unfollow: 'unfollow' } as const;

export const followAction = (isOn: boolean) => (isOn ? FOLLOW_ACTION_MAP.follow : FOLLOW_ACTION_MAP.unfollow);

export const isFollowed = (profile?: CreatorProfile) => profile?.follow_status === FOLLOW_ACTION_MAP.follow;

export const sendFollow = (creatorId: string, isOn: boolean) =>
  followUserApi({
    action: followAction(isOn),
    userId: currentUserId(),
    targetUserId: creatorId,
  });

/** Follows or unfollows; the last of several quick wishes wins. `show` draws the wish, or what holds when it failed. */
export const setFollowing = (creatorId: string, isOn: boolean, show: (isOn: boolean) => void) =>
  toggleOnServer(`follow:${creatorId}`, {
    isOn,
    show,
    onFailed: sayRefused,
    call: (isWished) => sendFollow(creatorId, isWished),
  });
