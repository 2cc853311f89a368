import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppIndex() {
  return (
    <Layout pageName="AppIndex">
      <NotBuilt title="Index" />
    </Layout>
  );
}
