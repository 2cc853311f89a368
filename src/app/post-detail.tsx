import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPostDetail() {
  return (
    <Layout pageName="AppPostDetail">
      <NotBuilt title="Post" />
    </Layout>
  );
}
