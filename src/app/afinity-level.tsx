import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppAfinityLevel() {
  return (
    <Layout pageName="AppAfinityLevel">
      <NotBuilt title="Afinity Level" />
    </Layout>
  );
}
