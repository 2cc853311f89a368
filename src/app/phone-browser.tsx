/*
 * Wraps the phone's browser app in the Layout, without route parameters.
 */
import { PhoneBrowserApp } from '@/features/extras/phone/phone-apps';
import { Layout } from '@/ui/layout';

export default function AppPhoneBrowser() {
  return (
    <Layout pageName="AppPhoneBrowser">
      <PhoneBrowserApp />
    </Layout>
  );
}
