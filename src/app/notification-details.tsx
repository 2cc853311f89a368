/*
 * Shows the details of a notification; what the screen gets comes wholly from the route's
 * parameters, spread as props.
 */
import { useRouteParams } from '@/core/navigation';
import { NotificationDetails } from '@/features/profile/notifications/notification-details';
import { Layout } from '@/ui/layout';

export default function AppNotificationDetails() {
  const params = useRouteParams<'/notification-details'>();
  return (
    <Layout pageName="AppNotificationDetails">
      <NotificationDetails {...params} />
    </Layout>
  );
}
