import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppReport() {
  return (
    <Layout pageName="AppReport">
      <NotBuilt title="Report" />
    </Layout>
  );
}
