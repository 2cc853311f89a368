import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppEditProfile() {
  return (
    <Layout pageName="AppEditProfile">
      <NotBuilt title="Edit Profile" />
    </Layout>
  );
}
