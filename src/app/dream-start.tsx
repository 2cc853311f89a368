/*
 * Shows CardDrawScreen under the page name AppDreamStart, without props.
 */
import { CardDrawScreen } from '@/features/extras/dreams/card-draw-screen';
import { Layout } from '@/ui/layout';

export default function AppDreamStart() {
  return (
    <Layout pageName="AppDreamStart">
      <CardDrawScreen />
    </Layout>
  );
}
