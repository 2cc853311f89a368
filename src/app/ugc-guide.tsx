/*
 * Wraps the creation guide in the Layout, without route parameters.
 */
import { UgcGuidePage } from '@/features/creation/guides';
import { Layout } from '@/ui/layout';

export default function AppUgcGuide() {
  return (
    <Layout pageName="AppUgcGuide">
      <UgcGuidePage />
    </Layout>
  );
}
