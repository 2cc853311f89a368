import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCommunity() {
  return (
    <Layout pageName="AppCommunity">
      <NotBuilt title="Community" isTab />
    </Layout>
  );
}
