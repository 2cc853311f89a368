import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppLogin() {
  return (
    <Layout pageName="AppLogin">
      <NotBuilt title="Login" />
    </Layout>
  );
}
