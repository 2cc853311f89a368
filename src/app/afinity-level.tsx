/*
 * Shows AffinityLevelScreen; route and page name share the spelling "afinity".
 */
import { AffinityLevelScreen } from '@/features/conversations/affinity-level-screen';
import { Layout } from '@/ui/layout';

export default function AppAfinityLevel() {
  return (
    <Layout pageName="AppAfinityLevel">
      <AffinityLevelScreen />
    </Layout>
  );
}
