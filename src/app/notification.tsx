/*
 * Wraps the notification list screen in the Layout, with no parameters read or passed on.
 */
import { NotificationListScreen } from '@/features/profile/notifications/notification-list-screen';
import { Layout } from '@/ui/layout';

export default function AppNotification() {
  return (
    <Layout pageName="AppNotification">
      <NotificationListScreen />
    </Layout>
  );
}
