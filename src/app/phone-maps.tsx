/*
 * Wraps the phone's maps app in the Layout, without route parameters.
 */
import { PhoneMapsApp } from '@/features/extras/phone/phone-apps';
import { Layout } from '@/ui/layout';

export default function AppPhoneMaps() {
  return (
    <Layout pageName="AppPhoneMaps">
      <PhoneMapsApp />
    </Layout>
  );
}
