import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppActivityFestival() {
  return (
    <Layout pageName="ActivityFestival">
      <NotBuilt title="Street Interview" />
    </Layout>
  );
}
