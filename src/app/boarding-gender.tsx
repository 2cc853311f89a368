import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppBoardingGender() {
  return (
    <Layout pageName="AppBoardingGender">
      <NotBuilt title="Boarding Gender" />
    </Layout>
  );
}
