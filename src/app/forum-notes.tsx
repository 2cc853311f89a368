/*
 * Gives ForumNotes the parameters of /forum-notes as props, inside the Layout that is named
 * AppForumNotes.
 */
import { useRouteParams } from '@/core/navigation';
import { ForumNotes } from '@/features/forum/posts/posts-screen';
import { Layout } from '@/ui/layout';

export default function AppForumNotes() {
  const params = useRouteParams<'/forum-notes'>();
  return (
    <Layout pageName="AppForumNotes">
      <ForumNotes {...params} />
    </Layout>
  );
}
