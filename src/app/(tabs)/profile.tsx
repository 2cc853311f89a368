import { ProfileScreen } from '@/features/profile/profile-screen';
import { Layout } from '@/ui/layout';

export default function AppProfile() {
  return (
    <Layout pageName="AppProfile">
      <ProfileScreen />
    </Layout>
  );
}
