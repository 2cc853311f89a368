/*
 * Shows the phone history, passing the route's parameters on as props without checks or defaults.
 */
import { useRouteParams } from '@/core/navigation';
import { History } from '@/features/extras/phone/phone-history';
import { Layout } from '@/ui/layout';

export default function AppPhoneHistory() {
  const params = useRouteParams<'/phone-history'>();
  return (
    <Layout pageName="AppPhoneHistory">
      <History {...params} />
    </Layout>
  );
}
