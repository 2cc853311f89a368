/*
 * Shows the feedback screen in the Layout under the name AppSurvey.
 */
import { FeedbackScreen } from '@/features/profile/surveys/feedback-screen';
import { Layout } from '@/ui/layout';

export default function AppSurvey() {
  return (
    <Layout pageName="AppSurvey">
      <FeedbackScreen />
    </Layout>
  );
}
