import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneBrowser() {
  return (
    <Layout pageName="AppPhoneBrowser">
      <NotBuilt title="Browser" />
    </Layout>
  );
}
