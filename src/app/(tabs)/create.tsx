/*
 * Tab route for CreateUgcPage; its Layout is given needsUser as well.
 */
import { CreateUgcPage } from '@/features/creation/form/form-screen';
import { Layout } from '@/ui/layout';

export default function AppCreate() {
  return (
    <Layout pageName="AppCreate" needsUser>
      <CreateUgcPage />
    </Layout>
  );
}
