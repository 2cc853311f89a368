/*
 * Lists the creators whom the user follows, ten to a page, and wires each row to its page and its
 * follow button. The rows live in the paged list; `useRowFollow` changes them there through
 * `list.change`, and the changed row comes back down into `CreatorCard`.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { getFollowedCreatorListApi } from '@/core/api/user';
import { FOLLOWING_CREATOR_ENTRY, FOLLOWING_FORU_CLICK } from '@/core/event-names';
import { openCreator } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { EmptyState } from '@/ui/lists/empty-state';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';

import { CreatorCard, type FollowedCreator } from './creator-card';
import { useRowFollow } from './use-row-follow';

/** Whom the user follows. A creator who is let go stays in the list until it is read again. */
export function AppFollowLists() {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const userId = useAppSelector(selectUserId);
  // Typed with the wider row, because `isLoading` is laid over it on this side and does not come
  // from the service.
  const list = usePagedList<FollowedCreator>({
    // The same id that `useRowFollow` hands to `change`, so a change lands on the row that was
    // tapped.
    idOf: (row) => row.creator_id,
    load: (page) => getFollowedCreatorListApi({ page, pageSize: 10, userId }).then(pageOfReply),
  });
  // A tap on a followed creator first sets `isLoading`; code 0 then clears it and turns
  // `is_followed` to false, while another code clears it and leaves the follow as it was. The
  // follower count is not touched.
  const onUpdateFollow = useRowFollow(list.change);

  return (
    <>
      <Navigation title={localize('profile.follow')} shadow bottomLine={false} />
      <PagedList
        list={list}
        contentContainerStyle={{ paddingBottom: bottom }}
        empty={
          <EmptyState text={localize('square.nofollowData')} picture={<Illustration name="following" />} />
        }
        renderItem={({ item }) => (
          <CreatorCard
            creator={item}
            onOpen={() => {
              // Not awaited, so the page opens without waiting for the event.
              void triggerEvent(FOLLOWING_CREATOR_ENTRY, { creatorid: item.creator_id });
              openCreator(item.creator_id, { source: 'following_page' });
            }}
            onFollow={() => {
              // Sent for both directions, and before the hook looks whether a call is already
              // running, so it counts taps and not completed follows.
              void triggerEvent(FOLLOWING_FORU_CLICK, { creatorid: item.creator_id });
              return onUpdateFollow(item);
            }}
          />
        )}
      />
    </>
  );
}
