import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppActivityReview() {
  return (
    <Layout pageName="ActivityReview">
      <NotBuilt title="Street Interview" />
    </Layout>
  );
}
