import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppConnection() {
  return (
    <Layout pageName="AppConnection">
      <NotBuilt title="Connection" />
    </Layout>
  );
}
