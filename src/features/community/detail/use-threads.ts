/*
 * Keeps the replies of each top-level comment in one record keyed by comment id, and fetches them
 * when a thread is first opened. A comment without an entry counts as unopened, so new pages of
 * comments need no setup. Updates merge into the newest state, so a load that ends late still sees
 * a reply added meanwhile.
 */
import { useState } from 'react';

import { getSecondCommentApi } from '@/core/api/post';
import type { PostComment } from '@/core/api/post-records';

/** The replies under one top-level comment, as far as the screen holds them. */
export interface Thread {
  replies: PostComment[];
  count: number;
  /**
   * Stays true when the thread is folded, so opening it again sends no request.
   */
  isFetched: boolean;
  isOpen: boolean;
  isLoading: boolean;
}

const unopened = ({ reply_count }: PostComment): Thread => ({
  replies: [],
  count: reply_count,
  isFetched: false,
  isOpen: false,
  isLoading: false,
});

export function useThreads(postId: string) {
  const [threads, setThreads] = useState<Record<string, Thread>>({});
  const threadOf = (root: PostComment) => threads[root.comment_id] ?? unopened(root);
  const change = (root: PostComment, fields: (thread: Thread) => Partial<Thread>) =>
    setThreads((all) => {
      const thread = all[root.comment_id] ?? unopened(root);
      return { ...all, [root.comment_id]: { ...thread, ...fields(thread) } };
    });

  const showSecondComment = async (root: PostComment) => {
    const { isFetched, isLoading } = threadOf(root);
    if (isLoading) return;
    if (isFetched) return change(root, () => ({ isOpen: true }));
    change(root, () => ({ isLoading: true }));
    const { code, data } = await getSecondCommentApi({ postId, rootId: root.comment_id });
    // An empty array means that there are no replies; undefined means a failed load, which leaves
    // isFetched false so that the next opening asks again.
    const fetched = code === 0 ? (data?.items ?? []) : undefined;
    change(root, (thread) => {
      if (!fetched) return { isLoading: false };
      // Keeps replies added during the load, without doubling those the service already returned:
      // fetched a, b and held b, c give a, b, c, with a count of 3.
      const sentSince = thread.replies.filter(
        (own) => !fetched.some((row) => row.comment_id === own.comment_id),
      );
      const replies = [...fetched, ...sentSince];
      return { replies, count: replies.length, isFetched: true, isOpen: true, isLoading: false };
    });
  };

  return {
    threadOf,
    showSecondComment,
    hideSecondComment: (root: PostComment) => change(root, () => ({ isOpen: false })),
    reset: () => setThreads({}),
    addReply(root: PostComment, reply: PostComment) {
      change(root, ({ replies, count }) =>
        replies.some((row) => row.comment_id === reply.comment_id)
          ? {}
          : { replies: [...replies, reply], count: count + 1, isOpen: true },
      );
      // The earlier replies belong above the new one.
      void showSecondComment(root);
    },
    removeReply: (root: PostComment, id: string) =>
      change(root, ({ replies, count }) => ({
        replies: replies.filter((row) => row.comment_id !== id),
        count: count - 1,
      })),
  };
}
