/*
 * Forwards the parameters of /custom-activity to CustomActivity as props; unlike the other
 * activity routes, its Layout has needsUser set.
 */
import { useRouteParams } from '@/core/navigation';
import { CustomActivity } from '@/features/activities/custom/custom-activity-screen';
import { Layout } from '@/ui/layout';

export default function AppCustomActivity() {
  const params = useRouteParams<'/custom-activity'>();
  return (
    <Layout pageName="AppCustomActivity" needsUser>
      <CustomActivity {...params} />
    </Layout>
  );
}
