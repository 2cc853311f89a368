import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppMemoryPost() {
  return (
    <Layout pageName="AppMemoryPost">
      <NotBuilt title="New Memory" />
    </Layout>
  );
}
