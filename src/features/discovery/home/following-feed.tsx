/*
 * Puts the followed creators, their characters and the suggested creators into one scrolling list.
 * FollowingFeed shows skeletons until the tab has been in front once, then mounts Feed under a key
 * made of the language. Feed takes all its data from useFollowing and hands it to WaterFall as
 * header, list and footer.
 */
import { triggerEvent } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { FOLLOWING_CHAT } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { HOME_PAGE } from '@/state/new-search';
import { EmptyState } from '@/ui/lists/empty-state';
import { Illustration } from '@/ui/pictures/illustration';

import { CardSkeletons } from '../cards/card-skeleton';
import { characterParams } from '../cards/card-source';
import { WaterFall } from '../cards/water-fall';
import { FollowLists } from './follow-lists';
import { Suggestions } from './suggestions';
import { useFollowing } from './use-following';
import { useKeyWhenShown } from './use-key-when-shown';

/**
 * The creator's id comes first, so a field of the same name in characterParams would replace it.
 */
const reportTap = (role: RoleCard) =>
  void triggerEvent(FOLLOWING_CHAT, { creatorid: role.creator_id, ...characterParams(role) });

/** What the followed creators have made; at its end, creators worth following. */
export function FollowingFeed() {
  const language = useAppSelector((state) => state.language.appLanguage);
  // A change of language while another tab is in front is taken up when this one shows again. The
  // new key then remounts Feed, which starts its lists afresh; useFollowing itself does not watch
  // the language.
  const key = useKeyWhenShown(HOME_PAGE.following, language);
  return key === undefined ? <CardSkeletons /> : <Feed key={key} />;
}

function Feed() {
  const localize = useLocalize();
  const { list, followedCreators, suggestions, isAtEnd, onUpdateFollow } = useFollowing();
  // useFollowing settles the footer data before it returns the page, so isAtEnd can be true while
  // the last characters are still on their way. Waiting for the idle phase keeps the suggestions
  // from appearing ahead of them.
  const hasFooter = isAtEnd && list.phase === 'idle';
  return (
    <WaterFall
      list={list}
      source="following"
      searchType="following"
      showComment
      onCardClick={reportTap}
      header={<FollowLists items={followedCreators} />}
      empty={
        <EmptyState text={localize('square.nofollowData')} picture={<Illustration name="following" />} />
      }
      footer={hasFooter ? <Suggestions items={suggestions} onUpdateFollow={onUpdateFollow} /> : undefined}
    />
  );
}
