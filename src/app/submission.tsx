import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppSubmission() {
  return (
    <Layout pageName="AppSubmission">
      <NotBuilt title="Submission History" />
    </Layout>
  );
}
