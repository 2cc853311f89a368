import { useRef, useState } from 'react';

import { sayOutOfHearts } from '@/actions/paid-call';
import { triggerEvent } from '@/core/analytics';
import { createPostCommentApi, deletePostCommentApi, getPostDetailV2Api } from '@/core/api/post';
import type { Post, PostComment } from '@/core/api/post-records';
import { appEvents } from '@/core/app-events';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { POST_COMMENT, POST_COMMENT_DELETE, POST_COMMENTMODE } from '@/core/event-names';
import { withTimeout } from '@/core/timing';
import { store } from '@/state/store';
import { countedPage } from '@/ui/lists/counted-page';
import { usePagedList } from '@/ui/lists/use-paged-list';

import { shownName } from '../post-head';
import { sayNotSent } from '../say-not-sent';
import { useThreads } from './use-threads';

const PAGE_SIZE = 20;
const FIRST_SORT = 'latest';

/** A comment of either level, with the top-level comment of its thread. */
export interface PlacedComment {
  comment: PostComment;
  root: PostComment;
}

function ownComment(
  content: string,
  stored: { commentId: string; time_string: string },
  to?: PlacedComment,
): PostComment {
  const { user } = store.getState().user;
  return {
    comment_id: stored.commentId,
    content,
    time_string: stored.time_string ?? '',
    root_id: to?.root.comment_id ?? '',
    parent_id: to?.comment.comment_id ?? '',
    parent_owner_name: to?.comment.owner_name ?? '',
    reply_count: 0,
    role: 'user',
    owner_id: user?.id ?? '',
    owner_name: shownName(user?.user_name),
    owner_avatar_full: user?.user_avatar_full ?? '',
  };
}

/** A post with its comments, and all that the user does with those. */
export function usePostDetail(postId: string) {
  const [post, setPost] = useState<Post>();
  // The order of the rows that are shown, and the one that is being loaded in its place.
  const [sort, setSort] = useState(FIRST_SORT);
  const [nextSort, setNextSort] = useState<string>();
  // Tells the next load to start afresh. Its page does not: after a delete, paging reads the first one again.
  const restartWith = useRef<string | undefined>(FIRST_SORT);
  const newestStart = useRef(0);
  const deleting = useRef(new Set<string>());
  const threads = useThreads(postId);
  /** When the user's last comment was taken. One that was not is the same when it is sent again. */
  const [takenAt, setTakenAt] = useState(Date.now);

  const list = usePagedList<PostComment>({
    idOf: (comment) => comment.comment_id,
    async load(page) {
      const order = restartWith.current ?? sort;
      const start = restartWith.current ? ++newestStart.current : 0;
      restartWith.current = undefined;
      const paging = { page, pageSize: PAGE_SIZE };
      const { code, data } = await getPostDetailV2Api({ postId, sort: order, ...paging });
      const loaded = code === 0 ? data : null;
      if (start && start === newestStart.current) {
        setNextSort(undefined);
        if (loaded) {
          setPost(loaded);
          setSort(order);
          threads.reset();
        }
      }
      return loaded ? countedPage(paging, loaded.comments, loaded.total) : undefined;
    },
  });

  const restart = (order: string) => {
    restartWith.current = order;
    return list.reload();
  };
  const sortBy = (order: string) => {
    void triggerEvent(POST_COMMENTMODE);
    setNextSort(order);
    return restart(order);
  };

  const count = (step: number) =>
    setPost((now) => now && { ...now, total_reply_count: Math.max(0, now.total_reply_count + step) });

  /** Tells whether the service took it. */
  const submitComment = async (content: string, to?: PlacedComment) => {
    void triggerEvent(POST_COMMENT);
    const place = { rootId: to?.root.comment_id ?? '', parentId: to?.comment.comment_id ?? '' };
    const call = createPostCommentApi({ content, postId, ...place, after: takenAt });
    const { code, data } = await withTimeout(call, NO_REPLY);
    if (code !== 0 || !data) {
      if (code === CODES.no_message) sayOutOfHearts();
      else sayNotSent();
      return false;
    }
    setTakenAt(Date.now());
    // After a lost reply the service gives the comment that it took then, which a reload may have brought.
    const rows = to ? threads.threadOf(to.root).replies : list.items;
    if (rows.some(({ comment_id }) => comment_id === data.commentId)) return true;
    const comment = ownComment(content, data, to);
    if (to) threads.addReply(to.root, comment);
    else list.add(comment);
    count(1);
    appEvents.emit('post-add-comment', { postId, content, time_string: comment.time_string });
    return true;
  };

  const handleDeleteComment = async ({ comment: { comment_id: id }, root }: PlacedComment) => {
    // A second delete of a comment that is on its way out would be counted twice.
    if (deleting.current.has(id)) return;
    deleting.current.add(id);
    void triggerEvent(POST_COMMENT_DELETE);
    const { code } = await withTimeout(deletePostCommentApi({ postCommentId: id }), NO_REPLY);
    deleting.current.delete(id);
    if (code !== 0) return;
    if (id === root.comment_id) list.remove(id);
    else threads.removeReply(root, id);
    count(-1);
    appEvents.emit('post-comment-delete', { postCommentId: id, postId });
  };

  return {
    post,
    list: { ...list, reload: () => restart(nextSort ?? sort) },
    threads,
    sort: nextSort ?? sort,
    isSorting: !!nextSort,
    sortBy,
    submitComment,
    handleDeleteComment,
  };
}
