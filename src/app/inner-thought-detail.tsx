/*
 * Shows one inner thought: the id from the route becomes msgId, a missing one an empty string, and
 * other parameters are not passed on.
 */
import { useRouteParams } from '@/core/navigation';
import { InnerThoughtDetailScreen } from '@/features/conversations/thoughts/inner-thought-detail-screen';
import { Layout } from '@/ui/layout';

export default function AppInnerThoughtDetail() {
  const { id = '' } = useRouteParams<'/inner-thought-detail'>();
  return (
    <Layout pageName="AppInnerThoughtDetail">
      <InnerThoughtDetailScreen msgId={id} />
    </Layout>
  );
}
