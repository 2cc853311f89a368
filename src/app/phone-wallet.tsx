/*
 * Shows the phone's wallet app under the page name AppPhoneBills.
 */
import { PhoneWalletApp } from '@/features/extras/phone/phone-apps';
import { Layout } from '@/ui/layout';

export default function AppPhoneBills() {
  return (
    <Layout pageName="AppPhoneBills">
      <PhoneWalletApp />
    </Layout>
  );
}
