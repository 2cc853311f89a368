/*
 * Shows the connections invite screen, turning both route parameters into booleans: a missing or
 * empty one is false, other text is true.
 */
import { useRouteParams } from '@/core/navigation';
import { InviteConnectionsScreen } from '@/features/conversations/connections/invite-screen';
import { Layout } from '@/ui/layout';

export default function AppInviteConn() {
  const { isFirstTime, delta } = useRouteParams<'/invite-conn'>();
  return (
    <Layout pageName="AppInviteConn">
      <InviteConnectionsScreen isFirstTime={!!isFirstTime} delta={!!delta} />
    </Layout>
  );
}
