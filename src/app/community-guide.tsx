import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCommunityGuide() {
  return (
    <Layout pageName="AppCommunityGuide">
      <NotBuilt title="Community Guidelines" />
    </Layout>
  );
}
