import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppActivityDetail() {
  return (
    <Layout pageName="ActivityDetail">
      <NotBuilt title="Event" />
    </Layout>
  );
}
