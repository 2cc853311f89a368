import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppRoleDrafts() {
  return (
    <Layout pageName="AppRoleDrafts">
      <NotBuilt title="Drafts" />
    </Layout>
  );
}
