/*
 * Onboarding route that places OnboardingOptionsScreen in the Layout named AppBoardingOptions.
 */
import { OnboardingOptionsScreen } from '@/features/account/onboarding/onboarding-options-screen';
import { Layout } from '@/ui/layout';

export default function AppBoardingOptions() {
  return (
    <Layout pageName="AppBoardingOptions">
      <OnboardingOptionsScreen />
    </Layout>
  );
}
