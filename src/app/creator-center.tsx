import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCreatorCenterPoster() {
  return (
    <Layout pageName="AppCreatorCenterPoster">
      <NotBuilt title="Creator Center" />
    </Layout>
  );
}
