import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppUgcGuide() {
  return (
    <Layout pageName="AppUgcGuide">
      <NotBuilt title="Creation Guide" />
    </Layout>
  );
}
