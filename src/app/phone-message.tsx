import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneMessage() {
  return (
    <Layout pageName="AppPhoMeAppPhoneMessage">
      <NotBuilt title="Messages" />
    </Layout>
  );
}
