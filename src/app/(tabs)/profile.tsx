/*
 * Tab route that wraps ProfileTabScreen in the Layout named AppProfile.
 */
import { ProfileTabScreen } from '@/features/profile/tab/profile-screen';
import { Layout } from '@/ui/layout';

export default function AppProfile() {
  return (
    <Layout pageName="AppProfile">
      <ProfileTabScreen />
    </Layout>
  );
}
