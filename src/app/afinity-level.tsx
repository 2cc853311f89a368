import { AffinityLevelScreen } from '@/features/conversations/affinity-level-screen';
import { Layout } from '@/ui/layout';

export default function AppForm() {
  return (
    <Layout pageName="AppAfinityLevel">
      <AffinityLevelScreen />
    </Layout>
  );
}
