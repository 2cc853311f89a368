import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppFAQLists() {
  return (
    <Layout pageName="AppFAQLists">
      <NotBuilt title="FAQ" />
    </Layout>
  );
}
