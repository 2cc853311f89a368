import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppInnerThoughtDetail() {
  return (
    <Layout pageName="AppInnerThoughtDetail">
      <NotBuilt title="Inner Thought Detail" />
    </Layout>
  );
}
