/*
 * Wraps EditProfileScreen in the Layout named AppEditProfile, with needsUser set.
 */
import { EditProfileScreen } from '@/features/account/settings/edit-profile-screen';
import { Layout } from '@/ui/layout';

export default function AppEditProfile() {
  return (
    <Layout pageName="AppEditProfile" needsUser>
      <EditProfileScreen />
    </Layout>
  );
}
