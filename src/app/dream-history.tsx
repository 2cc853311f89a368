/*
 * Puts DreamHistoryScreen into the Layout that carries the name AppDreamHistory.
 */
import { DreamHistoryScreen } from '@/features/extras/dreams/dream-history-screen';
import { Layout } from '@/ui/layout';

export default function AppDreamHistory() {
  return (
    <Layout pageName="AppDreamHistory">
      <DreamHistoryScreen />
    </Layout>
  );
}
