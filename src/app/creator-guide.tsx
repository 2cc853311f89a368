/*
 * Shows CreatorGuidePage in the Layout with the name AppCreatorGuide.
 */
import { CreatorGuidePage } from '@/features/creation/guides';
import { Layout } from '@/ui/layout';

export default function AppCreatorGuide() {
  return (
    <Layout pageName="AppCreatorGuide">
      <CreatorGuidePage />
    </Layout>
  );
}
