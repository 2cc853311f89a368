import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCostHistory() {
  return (
    <Layout pageName="AppCostHistory">
      <NotBuilt title="Cost History" />
    </Layout>
  );
}
