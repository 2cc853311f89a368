import { LoginScreen } from '@/features/account/login-screen';
import { Layout } from '@/ui/layout';

export default function AppLogin() {
  return (
    <Layout pageName="AppLogin">
      <LoginScreen />
    </Layout>
  );
}
