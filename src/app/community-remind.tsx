import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCommunityRemind() {
  return (
    <Layout pageName="AppCommunityRemind">
      <NotBuilt title="Post Notifications" />
    </Layout>
  );
}
