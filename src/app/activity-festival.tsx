/*
 * Spreads the parameters of /activity-festival into Festival, so each arrives as a prop of the
 * same name.
 */
import { useRouteParams } from '@/core/navigation';
import { Festival } from '@/features/activities/interview/transcript-screen';
import { Layout } from '@/ui/layout';

export default function AppActivityFestival() {
  const params = useRouteParams<'/activity-festival'>();
  return (
    <Layout pageName="ActivityFestival">
      <Festival {...params} />
    </Layout>
  );
}
