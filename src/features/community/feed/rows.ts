import { getPostListApi } from '@/core/api/post';
import type { Post, PostReplyEvent } from '@/core/api/post-records';
import { updateFeed, type PostSlice } from '@/state/post';
import { store } from '@/state/store';
import { countedPage } from '@/ui/lists/counted-page';

const PAGE_SIZE = 20;

export const feed = () => store.getState().post;
export const setFeed = (fields: Partial<PostSlice>) => void store.dispatch(updateFeed(fields));
export const findPost = (postId: string | undefined) => feed().posts.find((post) => post.post_id === postId);

/** What becomes of posts while pages are on their way, by id: one map for each such page. */
const changesSinceAsked = new Set<Map<string, Post>>();

/** Puts a post in the place of the one with this id. */
export function replacePost(postId: string, post: Post) {
  for (const changes of changesSinceAsked) changes.set(postId, post);
  setFeed({ posts: feed().posts.map((row) => (row.post_id === postId ? post : row)) });
}

/** What happened after a page was asked for wins over the page, or a slow one would lock a paid post again. */
export async function loadPosts(page: number, isCreateNew: boolean) {
  const changes = new Map<string, Post>();
  const newest = (post: Post): Post => {
    const next = changes.get(post.post_id) ?? post;
    return next.post_id === post.post_id ? next : newest(next);
  };
  const paging = { page, pageSize: PAGE_SIZE };
  changesSinceAsked.add(changes);
  const { code, data } = await getPostListApi({ ...paging, isCreateNew });
  changesSinceAsked.delete(changes);
  return code === 0 ? countedPage(paging, data?.items?.map(newest), data?.total) : undefined;
}

/** Reads the shown posts anew, each in its place: comments came of which nobody told. */
export async function refreshPosts(): Promise<void> {
  const { posts } = feed();
  if (!posts.length) return;
  const { data } = await getPostListApi({ page: 1, pageSize: posts.length, isCreateNew: false });
  // What came meanwhile was counted from the old figures.
  if (feed().posts !== posts) return refreshPosts();
  const newest = new Map(data?.items?.map((post) => [post.post_id, post]));
  setFeed({ posts: posts.map((post) => newest.get(post.post_id) ?? post) });
}

const previewOf = ({ content, roleName, roleAvatarFull }: Partial<PostReplyEvent>) => ({
  oldest_comment_content: content ?? '',
  oldest_comment_owner_name: roleName ?? '',
  oldest_comment_owner_avatar_full: roleAvatarFull ?? '',
});

/** A post's first comment becomes its preview. */
export function countComment(comment: Partial<PostReplyEvent> | null | undefined) {
  const post = findPost(comment?.postId);
  if (!post || !comment) return;
  const preview = !post.oldest_comment_content && previewOf(comment);
  replacePost(post.post_id, { ...post, ...preview, total_reply_count: post.total_reply_count + 1 });
}

export function uncountComment({ postId }: { postId: string }) {
  const post = findPost(postId);
  if (!post) return;
  const left = Math.max(0, post.total_reply_count - 1);
  replacePost(postId, { ...post, ...(left === 0 && previewOf({})), total_reply_count: left });
}
