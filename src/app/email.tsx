import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppEmail() {
  return (
    <Layout pageName="AppEmail">
      <NotBuilt title="Email" />
    </Layout>
  );
}
