import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppMemory() {
  return (
    <Layout pageName="AppMemory">
      <NotBuilt title="Memory" />
    </Layout>
  );
}
