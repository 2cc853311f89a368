import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppMessages() {
  return (
    <Layout pageName="AppMessages">
      <NotBuilt title="Messages" />
    </Layout>
  );
}
