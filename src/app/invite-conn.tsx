import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppInviteConn() {
  return (
    <Layout pageName="AppInviteConn">
      <NotBuilt title="Invite Conn" />
    </Layout>
  );
}
