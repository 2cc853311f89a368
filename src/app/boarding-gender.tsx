/*
 * Onboarding route that shows CharacterTypePicker under the page name AppBoardingGender.
 */
import { CharacterTypePicker } from '@/features/account/onboarding/character-type-picker';
import { Layout } from '@/ui/layout';

export default function AppBoardingGender() {
  return (
    <Layout pageName="AppBoardingGender">
      <CharacterTypePicker />
    </Layout>
  );
}
