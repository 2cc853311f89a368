import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppRole() {
  return (
    <Layout pageName="AppRole">
      <NotBuilt title="Role" />
    </Layout>
  );
}
