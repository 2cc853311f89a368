import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppDreamDetail() {
  return (
    <Layout pageName="AppDreamDetail">
      <NotBuilt title="Dream" />
    </Layout>
  );
}
