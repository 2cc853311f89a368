import { useRef, useState } from 'react';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { Items } from '@/core/api/fields';
import {
  addMoreForumCommentApi,
  createCorumCommentApi,
  deleteForumCommentApi,
  getForumCommentApi,
} from '@/core/api/forum';
import type { ForumComment, ForumPostDetail } from '@/core/api/forum-records';
import { NO_REPLY } from '@/core/endpoint';
import { FORUMCOMMENT_DELETE, FORUMCOMMENT_MORE } from '@/core/event-names';
import { withTimeout } from '@/core/timing';
import { sayFailed } from '@/core/toast';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { useBusy } from '@/ui/use-busy';

import { FORUM_PAGE_SIZE } from '../constants';
import { forumPage, pageRequest } from '../paging';
import { payInForum, usePayment } from '../use-payment';

interface OwnComment {
  content: string;
  isAnonymous: boolean;
  parent: ForumComment | undefined;
}

/** The user's comment while it is on its way: it has no id yet, and no alias. */
const pendingRow = (post: ForumPostDetail, { content, isAnonymous, parent }: OwnComment): ForumComment => ({
  commentId: '',
  content,
  name: isAnonymous ? '' : post.user_name_for_comment,
  avatar_full: post.user_avatar_full_for_comment,
  avatar_color: '',
  is_anonymous: isAnonymous,
  is_self: true,
  like_num_str: '0',
  is_liked: false,
  parent_name: parent?.name ?? '',
});

export type Thread = ReturnType<typeof useThread>;

/** The comments of a post, oldest first, and all that adds or removes one. */
export function useThread(forumPostId: string) {
  const [isComplete, setComplete] = useState(false);
  const [pending, setPending] = useState<ForumComment>();
  const [isPaying, pay] = usePayment();
  const [isDeleting, run] = useBusy();
  const lastRead = useRef<readonly ForumComment[]>([]);
  /** When the user's last comment was taken. One that was not is the same when it is sent again. */
  const [takenAt, setTakenAt] = useState(Date.now);

  const getForumComment = async (page: number) => {
    const rows = forumPage(page, await getForumCommentApi({ ...pageRequest(page), forumPostId }));
    if (rows) setComplete(rows.ended);
    lastRead.current = rows?.items ?? [];
    return rows;
  };
  const list = usePagedList({ load: getForumComment, idOf: (comment) => comment.commentId });

  const append = ({ items }: Partial<Items<ForumComment>>) =>
    items?.forEach((comment) => list.add(comment, Infinity));
  // After a lost reply. While pages are still missing, they bring what was paid for.
  const reload = () => isComplete && list.readOn(Math.floor(list.items.length / FORUM_PAGE_SIZE) + 1);

  /** Tells whether the comment was taken. */
  const submitComment = async (post: ForumPostDetail, comment: OwnComment) => {
    const { content, isAnonymous, parent } = comment;
    setPending(pendingRow(post, comment));
    const call = () =>
      createCorumCommentApi({
        forumPostId,
        userId: currentUserId(),
        parentId: parent?.commentId,
        content,
        isAnonymous,
        parentName: parent?.name,
        after: takenAt,
      });
    const stored = await payInForum({ call, reload });
    setPending(undefined);
    if (stored) append(stored);
    // After a lost reply the thread may hold it already. Handed back, the text would be paid for twice.
    const isNew = ({ commentId }: ForumComment) => !list.items.some((row) => row.commentId === commentId);
    const isTaken =
      !!stored || lastRead.current.some((row) => row.is_self && row.content === content && isNew(row));
    if (isTaken) setTakenAt(Date.now());
    return isTaken;
  };

  const onLoadMore = () => {
    void triggerEvent(FORUMCOMMENT_MORE);
    const after = list.items.at(-1)?.commentId;
    pay(
      { call: () => addMoreForumCommentApi({ forumPostId, userId: currentUserId(), after }), reload },
      append,
    );
  };

  // Not optimistic: a page that is read before the service has deleted would shift the next one past a comment.
  const onDelete = ({ commentId }: ForumComment) =>
    run(async () => {
      void triggerEvent(FORUMCOMMENT_DELETE);
      const { code } = await withTimeout(deleteForumCommentApi({ forumCommentId: commentId }), NO_REPLY);
      if (code === 0) list.remove(commentId);
      else sayFailed();
    });

  return {
    rows: pending ? [...list.items, pending] : list.items,
    phase: list.phase,
    isComplete,
    isBusy: isPaying || isDeleting,
    loadPage: list.loadMore,
    submitComment,
    onLoadMore,
    onDelete,
  };
}
