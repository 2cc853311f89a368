import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppDreamHistory() {
  return (
    <Layout pageName="AppDreamHistory">
      <NotBuilt title="Dream History" />
    </Layout>
  );
}
