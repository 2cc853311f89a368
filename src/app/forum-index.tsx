/*
 * Passes the parameters of /forum-index to ForumHome as props, inside the Layout named
 * AppForumIndex.
 */
import { useRouteParams } from '@/core/navigation';
import { ForumHome } from '@/features/forum/home/home-screen';
import { Layout } from '@/ui/layout';

export default function AppForumIndex() {
  const params = useRouteParams<'/forum-index'>();
  return (
    <Layout pageName="AppForumIndex">
      <ForumHome {...params} />
    </Layout>
  );
}
