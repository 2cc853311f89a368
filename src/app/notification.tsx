import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppNotification() {
  return (
    <Layout pageName="AppNotification">
      <NotBuilt title="Notifications" />
    </Layout>
  );
}
