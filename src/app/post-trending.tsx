/*
 * Wraps the trending topics screen in the Layout; nothing is read from the route.
 */
import { TrendingTopicsScreen } from '@/features/community/create/trending-topics-screen';
import { Layout } from '@/ui/layout';

export default function AppPostTrending() {
  return (
    <Layout pageName="AppPostTrending">
      <TrendingTopicsScreen />
    </Layout>
  );
}
