import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppForumCreate() {
  return (
    <Layout pageName="AppForumCreate">
      <NotBuilt title="New Forum" />
    </Layout>
  );
}
