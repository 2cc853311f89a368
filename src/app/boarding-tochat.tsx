import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppBoardingToChat() {
  return (
    <Layout pageName="AppBoardingToChat">
      <NotBuilt title="Boarding To Chat" />
    </Layout>
  );
}
