/*
 * Shows DiaryDetail, which gets no parameters from this route component.
 */
import { DiaryDetail } from '@/features/extras/diary/diary-screen';
import { Layout } from '@/ui/layout';

export default function AppDiaryDetail() {
  return (
    <Layout pageName="AppDiaryDetail">
      <DiaryDetail />
    </Layout>
  );
}
