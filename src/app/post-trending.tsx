import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPostTrending() {
  return (
    <Layout pageName="AppPostTrending">
      <NotBuilt title="Trending Topics" />
    </Layout>
  );
}
