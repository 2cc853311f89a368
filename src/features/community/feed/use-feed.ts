/*
 * Joins the feed's rows in the store to the paged list, the app events, the socket and the local
 * day. Pages come through loadPosts, while comments and deletions change the rows already there.
 * The wish for new posts travels in a ref: askForNewPosts sets it and reloads, and the load that
 * follows takes it. useScrollToPost remembers a post until the feed has the focus, then scrolls to
 * it.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';

import { refreshRedDots } from '@/actions/red-dots';
import type { Post } from '@/core/api/post-records';
import { appEvents, type AppEvents } from '@/core/app-events';
import { openPage, useLeaveIfOpen } from '@/core/navigation';
import { getCurrentPageUrl } from '@/core/page-path';
import { useSocket } from '@/features/shell/socket-provider';
import { useAppSelector } from '@/state/hooks';
import { updatePosts } from '@/state/post';
import { store } from '@/state/store';
import { selectUserId } from '@/state/user';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { useScreenFocused } from '@/ui/screen-focus';

import { useToday } from '../use-today';
import { ensureQuota } from './quota';
import { countComment, feed, findPost, loadPosts, refreshPosts, uncountComment } from './rows';

/**
 * The name and avatar are those of the signed-in user; they show if this comment becomes the
 * preview.
 */
function countOwnComment({ postId, content }: AppEvents['post-add-comment']) {
  const { user } = store.getState().user;
  countComment({ postId, content, roleName: user?.user_name, roleAvatarFull: user?.user_avatar_full });
}

/** The feed's rows, kept in step with the screens above it and with the socket. */
export function useFeed() {
  const items = useAppSelector(({ post }) => post.posts);
  const language = useAppSelector((state) => state.language.appLanguage);
  const userId = useAppSelector(selectUserId);
  const today = useToday();
  const { socket } = useSocket();
  const leaveIfOpen = useLeaveIfOpen();
  const wantsNewPosts = useRef(false);

  const list = usePagedList<Post>({
    of: language,
    idOf: (post) => post.post_id,
    rows: { items, update: (change) => void store.dispatch(updatePosts(change(feed().posts))) },
    async load(page) {
      const isCreateNew = wantsNewPosts.current;
      // Taken once, so further pages and plain reloads do not ask for new posts again.
      wantsNewPosts.current = false;
      if (page === 1) void ensureQuota();
      const loaded = await loadPosts(page, isCreateNew);
      // A failed load gives undefined, which does not count as empty, so an error does not open
      // the create page.
      const isEmpty = page === 1 && loaded?.items.length === 0;
      if (isEmpty && getCurrentPageUrl() === '/community') leaveIfOpen(() => openPage('/create-post'));
      return loaded;
    },
  });

  useEffect(() => void refreshRedDots(), [userId]);
  useEffect(() => void ensureQuota(), [today]);

  // Effect events see the list of the latest drawing, so the subscriptions below can be made once
  // and still act on it.
  const reload = useEffectEvent(() => void list.reload());
  const remove = useEffectEvent(({ postId }: AppEvents['post-delete']) => list.remove(postId));
  useEffect(() => {
    const stops = [
      appEvents.on('post-refresh', () => reload()),
      appEvents.on('post-delete', (event) => remove(event)),
      appEvents.on('post-add-comment', countOwnComment),
      appEvents.on('post-comment-delete', uncountComment),
      appEvents.on('news-missed', refreshPosts),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);

  useEffect(() => {
    // The socket gets countComment itself, not a wrapper, because off has to be given the same
    // function.
    socket?.on('updatePostV2', countComment);
    return () => void socket?.off('updatePostV2', countComment);
  }, [socket]);

  const isBusy = list.phase === 'first' || list.phase === 'refreshing';
  const askForNewPosts = async () => {
    if (isBusy) return;
    // Set before the reload, as load reads it on starting, and not while busy, or some later load
    // would take it.
    wantsNewPosts.current = true;
    await list.reload();
  };
  return { list, isBusy, askForNewPosts };
}

/** "post-scroll" comes while the feed is covered, and a covered list does not scroll. */
export function useScrollToPost(view: RefObject<FlashListRef<Post> | null>) {
  const isFocused = useScreenFocused();
  const wanted = useRef<string>(undefined);
  // An id that is not in the feed clears the wish. What appEvents.on returns serves as the
  // effect's cleanup.
  useEffect(() => appEvents.on('post-scroll', ({ id }) => (wanted.current = findPost(id)?.post_id)), []);
  useEffect(() => {
    if (!isFocused) return;
    // Looked up at this moment, as the rows may have moved since the event. Without a wish the
    // index is -1.
    const index = feed().posts.findIndex((post) => post.post_id === wanted.current);
    // Cleared so that the next return to the feed does not scroll again.
    wanted.current = undefined;
    if (index >= 0) void view.current?.scrollToIndex({ index, animated: true });
  }, [isFocused, view]);
}
