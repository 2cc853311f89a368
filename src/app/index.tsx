import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function RootIndexRoute() {
  return (
    <Layout pageName="AppTourist">
      <NotBuilt title="Root Index Route" />
    </Layout>
  );
}
