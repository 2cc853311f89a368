import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppFAQDetail() {
  return (
    <Layout pageName="AppFAQDetail">
      <NotBuilt title="FAQ" />
    </Layout>
  );
}
