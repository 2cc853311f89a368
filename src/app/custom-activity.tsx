import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCustomActivity() {
  return (
    <Layout pageName="AppCustomActivity">
      <NotBuilt title="Event" />
    </Layout>
  );
}
