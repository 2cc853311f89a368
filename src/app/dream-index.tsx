import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppDreamIndex() {
  return (
    <Layout pageName="AppDreamIndex">
      <NotBuilt title="Dreams" />
    </Layout>
  );
}
