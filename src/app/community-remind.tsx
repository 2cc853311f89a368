/*
 * Shows PostNotificationList in the Layout named AppCommunityRemind, without reading route
 * parameters.
 */
import { PostNotificationList } from '@/features/community/notifications-screen';
import { Layout } from '@/ui/layout';

export default function AppCommunityRemind() {
  return (
    <Layout pageName="AppCommunityRemind">
      <PostNotificationList />
    </Layout>
  );
}
