import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneHistory() {
  return (
    <Layout pageName="AppPhoneHistory">
      <NotBuilt title="Phone History" />
    </Layout>
  );
}
