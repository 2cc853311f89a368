import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCreate() {
  return (
    <Layout pageName="AppCreate">
      <NotBuilt title="Create" isTab />
    </Layout>
  );
}
