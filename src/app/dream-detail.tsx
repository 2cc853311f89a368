/*
 * Shows DreamDetailScreen in its Layout; no parameter is handed over here.
 */
import { DreamDetailScreen } from '@/features/extras/dreams/dream-detail-screen';
import { Layout } from '@/ui/layout';

export default function AppDreamDetail() {
  return (
    <Layout pageName="AppDreamDetail">
      <DreamDetailScreen />
    </Layout>
  );
}
