import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCreatePost() {
  return (
    <Layout pageName="AppCreatePost">
      <NotBuilt title="New Post" />
    </Layout>
  );
}
