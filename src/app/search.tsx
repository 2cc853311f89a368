import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppSearch() {
  return (
    <Layout pageName="AppSearch">
      <NotBuilt title="Search" />
    </Layout>
  );
}
