/*
 * Passes whatever parameters /activity-share was opened with on to ActivityShare, inside the
 * Layout named ActivityShare.
 */
import { useRouteParams } from '@/core/navigation';
import { ActivityShare } from '@/features/activities/banner/banner-screens';
import { Layout } from '@/ui/layout';

export default function AppActivityShare() {
  const params = useRouteParams<'/activity-share'>();
  return (
    <Layout pageName="ActivityShare">
      <ActivityShare {...params} />
    </Layout>
  );
}
