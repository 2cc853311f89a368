/*
 * Wraps the login screen in the Layout and passes it nothing.
 */
import { LoginScreen } from '@/features/account/sign-in/login-screen';
import { Layout } from '@/ui/layout';

export default function AppLogin() {
  return (
    <Layout pageName="AppLogin">
      <LoginScreen />
    </Layout>
  );
}
