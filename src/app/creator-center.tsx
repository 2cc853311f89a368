/*
 * Route component that renders CreatorCenterScreen inside Layout and passes it no props.
 */
import { CreatorCenterScreen } from '@/features/creation/center/center-screen';
import { Layout } from '@/ui/layout';

export default function CreatorCenterRoute() {
  return (
    <Layout pageName="AppCreatorCenterPoster">
      <CreatorCenterScreen />
    </Layout>
  );
}
