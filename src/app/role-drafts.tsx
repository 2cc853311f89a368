/*
 * Wraps the role drafts screen in the Layout and passes it nothing.
 */
import { RoleDrafts } from '@/features/creation/drafts/drafts-screen';
import { Layout } from '@/ui/layout';

export default function AppRoleDrafts() {
  return (
    <Layout pageName="AppRoleDrafts">
      <RoleDrafts />
    </Layout>
  );
}
