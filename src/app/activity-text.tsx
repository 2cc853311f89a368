import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppActivityText() {
  return (
    <Layout pageName="ActivityDetailText">
      <NotBuilt title="Event" />
    </Layout>
  );
}
