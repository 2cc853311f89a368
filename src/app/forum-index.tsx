import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppForumIndex() {
  return (
    <Layout pageName="AppForumIndex">
      <NotBuilt title="Forums" />
    </Layout>
  );
}
