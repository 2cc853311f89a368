/*
 * Wraps ConnectionsScreen in the Layout named AppConnection and passes it no props.
 */
import { ConnectionsScreen } from '@/features/conversations/connections/connections-screen';
import { Layout } from '@/ui/layout';

export default function AppConnection() {
  return (
    <Layout pageName="AppConnection">
      <ConnectionsScreen />
    </Layout>
  );
}
