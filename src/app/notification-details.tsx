import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppNotificationDetails() {
  return (
    <Layout pageName="AppNotificationDetails">
      <NotBuilt title="Notification" />
    </Layout>
  );
}
