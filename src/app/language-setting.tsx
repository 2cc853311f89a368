import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppLanguageSetting() {
  return (
    <Layout pageName="AppLanguageSetting">
      <NotBuilt title="Language Setting" />
    </Layout>
  );
}
