/*
 * Shows CommentNoteDetail with the route parameters as props. LightTheme sits inside Layout, so it
 * wraps the post but not the layout itself.
 */
import { useRouteParams } from '@/core/navigation';
import { CommentNoteDetail } from '@/features/forum/post/post-screen';
import { Layout } from '@/ui/layout';
import { LightTheme } from '@/ui/light-theme';

export default function AppForumNoteDetail() {
  const params = useRouteParams<'/forum-note-detail'>();
  return (
    <Layout pageName="AppForumNoteDetail">
      <LightTheme fillsScreen>
        <CommentNoteDetail {...params} />
      </LightTheme>
    </Layout>
  );
}
