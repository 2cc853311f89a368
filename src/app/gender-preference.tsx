/*
 * Shows GenderPreferenceScreen; unlike the boarding routes, its Layout has needsUser set.
 */
import { GenderPreferenceScreen } from '@/features/account/onboarding/gender-preference-screen';
import { Layout } from '@/ui/layout';

export default function AppGenderPreference() {
  return (
    <Layout pageName="AppGenderPreference" needsUser>
      <GenderPreferenceScreen />
    </Layout>
  );
}
