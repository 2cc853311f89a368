import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCreatorCenter() {
  return (
    <Layout pageName="AppCreatorCenter">
      <NotBuilt title="Weekly Report" />
    </Layout>
  );
}
