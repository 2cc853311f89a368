import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppDiaryDetail() {
  return (
    <Layout pageName="AppDiaryDetail">
      <NotBuilt title="Diary" />
    </Layout>
  );
}
