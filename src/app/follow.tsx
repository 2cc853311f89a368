import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppFollow() {
  return (
    <Layout pageName="AppFollow">
      <NotBuilt title="Follow" />
    </Layout>
  );
}
