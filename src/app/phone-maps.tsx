import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneMaps() {
  return (
    <Layout pageName="AppPhoneMaps">
      <NotBuilt title="Maps" />
    </Layout>
  );
}
