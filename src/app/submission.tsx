/*
 * Shows the submission screen, which takes the route's parameters as props just as they arrive.
 */
import { useRouteParams } from '@/core/navigation';
import { Submission } from '@/features/activities/custom/submission-screen';
import { Layout } from '@/ui/layout';

export default function AppSubmission() {
  const params = useRouteParams<'/submission'>();
  return (
    <Layout pageName="AppSubmission">
      <Submission {...params} />
    </Layout>
  );
}
