/*
 * Hands all parameters of /activity-detail to ActivityDetail as props, inside a Layout whose page
 * name is ActivityDetail.
 */
import { useRouteParams } from '@/core/navigation';
import { ActivityDetail } from '@/features/activities/banner/banner-screens';
import { Layout } from '@/ui/layout';

export default function AppActivityDetail() {
  const params = useRouteParams<'/activity-detail'>();
  return (
    <Layout pageName="ActivityDetail">
      <ActivityDetail {...params} />
    </Layout>
  );
}
