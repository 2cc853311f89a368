import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppForumOptions() {
  return (
    <Layout pageName="AppForumOptions">
      <NotBuilt title="Forum Options" />
    </Layout>
  );
}
