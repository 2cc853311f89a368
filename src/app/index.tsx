import { LaunchGate } from '@/features/account/launch-gate';
import { Layout } from '@/ui/layout';

export default function RootIndexRoute() {
  return (
    <Layout pageName="AppTourist">
      <LaunchGate />
    </Layout>
  );
}
