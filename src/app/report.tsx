/*
 * Shows the report screen, with the route's parameters spread into it unchanged as props.
 */
import { useRouteParams } from '@/core/navigation';
import { Report } from '@/features/profile/surveys/report';
import { Layout } from '@/ui/layout';

export default function AppReport() {
  const params = useRouteParams<'/report'>();
  return (
    <Layout pageName="AppReport">
      <Report {...params} />
    </Layout>
  );
}
