import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppUgc() {
  return (
    <Layout pageName="AppUgc">
      <NotBuilt title="Create Character" />
    </Layout>
  );
}
