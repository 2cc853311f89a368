import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPhoneNotes() {
  return (
    <Layout pageName="AppPhoneNotes">
      <NotBuilt title="Notes" />
    </Layout>
  );
}
