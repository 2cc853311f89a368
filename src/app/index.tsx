/*
 * Root route: shows LaunchGate under the page name AppTourist.
 */
import { LaunchGate } from '@/features/account/sign-in/launch-gate';
import { Layout } from '@/ui/layout';

export default function RootIndexRoute() {
  return (
    <Layout pageName="AppTourist">
      <LaunchGate />
    </Layout>
  );
}
