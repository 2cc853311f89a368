import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppForumNotes() {
  return (
    <Layout pageName="AppForumNotes">
      <NotBuilt title="Forum" />
    </Layout>
  );
}
