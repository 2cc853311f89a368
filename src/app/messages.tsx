/*
 * Shows the hearts page under the page name AppMessages.
 */
import { HeartsPage } from '@/features/store/hearts-page';
import { Layout } from '@/ui/layout';

export default function AppMessages() {
  return (
    <Layout pageName="AppMessages">
      <HeartsPage />
    </Layout>
  );
}
