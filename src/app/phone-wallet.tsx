import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneBills() {
  return (
    <Layout pageName="AppPhoneBills">
      <NotBuilt title="Wallet" />
    </Layout>
  );
}
