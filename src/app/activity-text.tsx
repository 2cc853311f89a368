/*
 * Gives the parameters of /activity-text to ActivityTextScreen; the page name is
 * ActivityDetailText, which differs from the route.
 */
import { useRouteParams } from '@/core/navigation';
import { ActivityTextScreen } from '@/features/activities/banner/banner-screens';
import { Layout } from '@/ui/layout';

export default function AppActivityText() {
  const params = useRouteParams<'/activity-text'>();
  return (
    <Layout pageName="ActivityDetailText">
      <ActivityTextScreen {...params} />
    </Layout>
  );
}
