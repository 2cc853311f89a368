import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppForumNoteDetail() {
  return (
    <Layout pageName="AppForumNoteDetail">
      <NotBuilt title="Forum Post" />
    </Layout>
  );
}
