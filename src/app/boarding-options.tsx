import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppBoardingOptions() {
  return (
    <Layout pageName="AppBoardingOptions">
      <NotBuilt title="Boarding Options" />
    </Layout>
  );
}
