/*
 * Shows DreamHomeScreen, the entry of the dream routes, under AppDreamIndex.
 */
import { DreamHomeScreen } from '@/features/extras/dreams/dream-home-screen';
import { Layout } from '@/ui/layout';

export default function AppDreamIndex() {
  return (
    <Layout pageName="AppDreamIndex">
      <DreamHomeScreen />
    </Layout>
  );
}
