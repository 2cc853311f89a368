/*
 * Shows the phone's messages app and spreads the route's parameters into it, so they must match
 * its props.
 */
import { useRouteParams } from '@/core/navigation';
import { PhoneMessagesApp } from '@/features/extras/phone/phone-apps';
import { Layout } from '@/ui/layout';

export default function AppPhoneMessage() {
  const params = useRouteParams<'/phone-message'>();
  return (
    <Layout pageName="AppPhoMeAppPhoneMessage">
      <PhoneMessagesApp {...params} />
    </Layout>
  );
}
