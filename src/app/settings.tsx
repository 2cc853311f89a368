/*
 * Wraps the settings screen in the Layout and passes it nothing.
 */
import { SettingScreen } from '@/features/account/settings/setting-screen';
import { Layout } from '@/ui/layout';

export default function AppSettings() {
  return (
    <Layout pageName="AppSettings">
      <SettingScreen />
    </Layout>
  );
}
