/*
 * Wraps the language setting screen in the Layout; it reads no route parameters.
 */
import { LanguageSetting } from '@/features/account/settings/language-setting';
import { Layout } from '@/ui/layout';

export default function AppLanguageSetting() {
  return (
    <Layout pageName="AppLanguageSetting">
      <LanguageSetting />
    </Layout>
  );
}
