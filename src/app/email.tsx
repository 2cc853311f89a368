/*
 * Shows EmailSignInScreen; needsUser is left off for this sign-in route.
 */
import { EmailSignInScreen } from '@/features/account/sign-in/email-sign-in-screen';
import { Layout } from '@/ui/layout';

export default function AppEmail() {
  return (
    <Layout pageName="AppEmail">
      <EmailSignInScreen />
    </Layout>
  );
}
