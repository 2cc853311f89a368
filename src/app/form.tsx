import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppForm() {
  return (
    <Layout pageName="AppForm">
      <NotBuilt title="Form" />
    </Layout>
  );
}
