/*
 * Spreads the parameters of /forum-create into ForumCreate, inside the Layout that is named
 * AppForumCreate.
 */
import { useRouteParams } from '@/core/navigation';
import { ForumCreate } from '@/features/forum/editor/editor-screen';
import { Layout } from '@/ui/layout';

export default function AppForumCreate() {
  const params = useRouteParams<'/forum-create'>();
  return (
    <Layout pageName="AppForumCreate">
      <ForumCreate {...params} />
    </Layout>
  );
}
