/*
 * Shows the posts of one forum as a paged list, with the popular ones in the list's header. Every
 * page read passes through `take`, which keeps the title and the popular posts in `head` and
 * returns the rest as list items. A paid refresh sends its reply through the same function as a
 * new first page. A post published on another screen arrives as an app event and reloads the list
 * from the top.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { getForumPostApi, refreshForumPostApi } from '@/core/api/forum';
import type { ForumPostItem, ForumPostPage } from '@/core/api/forum-records';
import { appEvents } from '@/core/app-events';
import { FORUMPOST_ADD_CLICK, FORUMPOST_REFRESH } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { FORUM_REFRESH_BUTTON_HAS_TAP } from '@/core/storage-keys';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Loading, LoadingOverlay } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';

import { CLEAR_BAR, ForumBackdrop } from '../backdrop';
import { ListHeading } from '../list-heading';
import { isLastPage, pageRequest } from '../paging';
import { RefreshForumNotesPopup } from '../popups';
import { postId, PostRow } from '../post-row';
import { usePayment } from '../use-payment';
import { FLOATING_ROOM, FloatingButtons } from './floating-buttons';

/** The posts of one forum: the popular ones above the new ones. */
export function ForumNotes({ forumId = '' }: RouteParams<'/forum-notes'>) {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<FlashListRef<ForumPostItem>>(null);
  // Undefined until a first page has been read, and never cleared after that. The header and the
  // floating buttons wait for it, and the full loading view shows only without it.
  const [head, setHead] = useState<{ title: string; hotItems: ForumPostItem[] }>();
  const [explains, setExplains] = useState(false);
  const [isPaying, pay] = usePayment();

  // The popular posts are taken off the total before the end is judged: 45 posts with 5 popular
  // ones count as 40. A missing total stays Infinity after the subtraction.
  const take = (page: number, { title, hotItems, items, total }: ForumPostPage) => {
    const hot = hotItems ?? [];
    setHead({ title, hotItems: hot });
    return { items: items ?? [], ended: isLastPage(page, items?.length, (total ?? Infinity) - hot.length) };
  };
  const getForumPostList = async (page: number) => {
    const { code, data } = await getForumPostApi({ ...pageRequest(page), forumId });
    // A refused or empty reply gives undefined and leaves `head` as it was.
    return code === 0 && data ? take(page, data) : undefined;
  };
  const list = usePagedList({ load: getForumPostList, idOf: postId });

  const toTop = () => scroller.current?.scrollToOffset({ offset: 0, animated: false });
  const reloadFromTop = () => {
    toTop();
    return list.reload();
  };
  // The effect subscribes once, while the effect event lets that one subscription call the
  // `reloadFromTop` of the latest render.
  const onPublished = useEffectEvent(reloadFromTop);
  useEffect(() => appEvents.on('forum-notes-refresh', () => void onPublished()), []);

  const onRefresh = () => {
    void triggerEvent(FORUMPOST_REFRESH);
    // Without the stored flag a tap only opens the explanation and nothing is paid. Confirming it
    // does not pay either: the user has to tap refresh again.
    if (!storage.get(FORUM_REFRESH_BUTTON_HAS_TAP)) return setExplains(true);
    // The id of the first post under the new ones, or undefined when that list is empty.
    const after = list.items[0]?.forum_post_id;
    pay(
      { call: () => refreshForumPostApi({ userId: currentUserId(), forumId, after }), reload: reloadFromTop },
      (first) => {
        toTop();
        return list.startWith(take(1, first));
      },
    );
  };
  const onRefreshForumConfirmRefresh = () => {
    // The value must be truthy for the test in `onRefresh`: the string '0' is, the number 0 would
    // not be.
    storage.set(FORUM_REFRESH_BUTTON_HAS_TAP, '0');
    setExplains(false);
  };
  const toCreate = () => {
    void triggerEvent(FORUMPOST_ADD_CLICK);
    openPage('/forum-note-publish', { forumId });
  };

  return (
    <>
      <ForumBackdrop />
      <Navigation {...CLEAR_BAR} title={head?.title} />
      <PagedList
        ref={scroller}
        list={list}
        header={
          head && (
            <>
              <ListHeading label={localize('forum.noteType1')} />
              {head.hotItems.map((post) => (
                <PostRow key={postId(post)} post={post} type="hot" />
              ))}
              <ListHeading label={localize('forum.noteType2')} />
            </>
          )
        }
        renderItem={({ item }) => <PostRow post={item} type="new" />}
        empty={<View />}
        contentContainerStyle={{ paddingBottom: bottom + FLOATING_ROOM }}
      />
      {head && <FloatingButtons onRefresh={onRefresh} onCreate={toCreate} />}
      <Loading visible={!head && list.phase === 'first'} />
      <RefreshForumNotesPopup visible={explains} onConfirm={onRefreshForumConfirmRefresh} />
      <LoadingOverlay visible={isPaying} />
      <MsgLimitPopup />
    </>
  );
}
