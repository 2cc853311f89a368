import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppDreamStart() {
  return (
    <Layout pageName="AppDreamStart">
      <NotBuilt title="New Dream" />
    </Layout>
  );
}
