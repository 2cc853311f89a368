import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppProfile() {
  return (
    <Layout pageName="AppProfile">
      <NotBuilt title="Profile" />
    </Layout>
  );
}
