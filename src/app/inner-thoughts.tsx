import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppInnerThoughts() {
  return (
    <Layout pageName="AppInnerThoughts">
      <NotBuilt title="Inner Thoughts" />
    </Layout>
  );
}
