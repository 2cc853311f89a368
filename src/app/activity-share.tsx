import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppActivityShare() {
  return (
    <Layout pageName="ActivityShare">
      <NotBuilt title="Event" />
    </Layout>
  );
}
