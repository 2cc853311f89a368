/*
 * Shows InterviewReviewScreen in the Layout named ActivityReview; no route parameter is read here.
 */
import { InterviewReviewScreen } from '@/features/activities/interview/interview-review-screen';
import { Layout } from '@/ui/layout';

export default function AppActivityReview() {
  return (
    <Layout pageName="ActivityReview">
      <InterviewReviewScreen />
    </Layout>
  );
}
