/*
 * Onboarding route that wraps EnableNotify in the Layout named AppBoardingNotify.
 */
import { EnableNotify } from '@/features/account/onboarding/enable-notify';
import { Layout } from '@/ui/layout';

export default function AppBoardingNotify() {
  return (
    <Layout pageName="AppBoardingNotify">
      <EnableNotify />
    </Layout>
  );
}
