import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppSurvey() {
  return (
    <Layout pageName="AppSurvey">
      <NotBuilt title="Feedback" />
    </Layout>
  );
}
