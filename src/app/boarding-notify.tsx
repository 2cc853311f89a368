import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppBoardingNotify() {
  return (
    <Layout pageName="AppBoardingNotify">
      <NotBuilt title="Boarding Notify" />
    </Layout>
  );
}
