import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCreatorGuide() {
  return (
    <Layout pageName="AppCreatorGuide">
      <NotBuilt title="Creator Guidelines" />
    </Layout>
  );
}
