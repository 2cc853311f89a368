/*
 * Tab route that shows HomeScreen in the Layout named AppIndex.
 */
import { HomeScreen } from '@/features/discovery/home/home-screen';
import { Layout } from '@/ui/layout';

export default function AppIndex() {
  return (
    <Layout pageName="AppIndex">
      <HomeScreen />
    </Layout>
  );
}
