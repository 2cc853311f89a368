import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppUser() {
  return (
    <Layout pageName="AppUser">
      <NotBuilt title="User" />
    </Layout>
  );
}
