import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppSettings() {
  return (
    <Layout pageName="AppSettings">
      <NotBuilt title="Settings" />
    </Layout>
  );
}
