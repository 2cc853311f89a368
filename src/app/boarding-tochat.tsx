/*
 * Onboarding route that shows Tochat under the page name AppBoardingToChat.
 */
import { Tochat } from '@/features/account/onboarding/tochat';
import { Layout } from '@/ui/layout';

export default function AppBoardingToChat() {
  return (
    <Layout pageName="AppBoardingToChat">
      <Tochat />
    </Layout>
  );
}
