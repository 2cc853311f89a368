import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppForumNotePublish() {
  return (
    <Layout pageName="AppForumNotePublish">
      <NotBuilt title="New Forum Post" />
    </Layout>
  );
}
