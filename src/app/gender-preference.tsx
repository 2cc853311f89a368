import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppGenderPreference() {
  return (
    <Layout pageName="AppGenderPreference">
      <NotBuilt title="Gender Preference" />
    </Layout>
  );
}
