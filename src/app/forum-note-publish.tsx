/*
 * Forwards the parameters of /forum-note-publish to ForumPostCreate as props, inside the Layout
 * that is named AppForumNotePublish.
 */
import { useRouteParams } from '@/core/navigation';
import { ForumPostCreate } from '@/features/forum/posts/publish-screen';
import { Layout } from '@/ui/layout';

export default function AppForumNotePublish() {
  const params = useRouteParams<'/forum-note-publish'>();
  return (
    <Layout pageName="AppForumNotePublish">
      <ForumPostCreate {...params} />
    </Layout>
  );
}
