import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneMessageDetail() {
  return (
    <Layout pageName="AppPhoneMessageDetail">
      <NotBuilt title="Message" />
    </Layout>
  );
}
