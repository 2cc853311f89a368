/*
 * Shows FaqLists in the Layout with the name AppFAQLists.
 */
import { FaqLists } from '@/features/profile/faq/faq-lists';
import { Layout } from '@/ui/layout';

export default function AppFAQLists() {
  return (
    <Layout pageName="AppFAQLists">
      <FaqLists />
    </Layout>
  );
}
