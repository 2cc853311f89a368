/*
 * Shows the role screen; the route's roleId is not handed on here.
 */
import { RoleScreen } from '@/features/discovery/role/role-screen';
import { Layout } from '@/ui/layout';

export default function AppRole() {
  return (
    <Layout pageName="AppRole">
      <RoleScreen />
    </Layout>
  );
}
