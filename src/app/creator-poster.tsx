/*
 * Route component that renders Poster inside Layout, without route parameters.
 */
import { Poster } from '@/features/creation/report/report-screen';
import { Layout } from '@/ui/layout';

export default function CreatorPosterRoute() {
  return (
    <Layout pageName="AppCreatorCenter">
      <Poster />
    </Layout>
  );
}
