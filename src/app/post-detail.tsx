/*
 * Shows one post; a missing id becomes empty text, and the key remounts the screen when the id
 * changes, dropping the previous post's state.
 */
import { useRouteParams } from '@/core/navigation';
import { CommentPostDetail } from '@/features/community/detail/post-detail-screen';
import { Layout } from '@/ui/layout';

export default function AppPostDetail() {
  const { postId = '' } = useRouteParams<'/post-detail'>();
  return (
    <Layout pageName="AppPostDetail">
      <CommentPostDetail key={postId} postId={postId} />
    </Layout>
  );
}
