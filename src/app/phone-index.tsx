import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneIndex() {
  return (
    <Layout pageName="AppPhoneIndex">
      <NotBuilt title="Phone" />
    </Layout>
  );
}
