/*
 * Hands the parameters of /faq-detail to FaqAnswerScreen as props, within the Layout named
 * AppFAQDetail.
 */
import { useRouteParams } from '@/core/navigation';
import { FaqAnswerScreen } from '@/features/profile/faq/faq-answer-screen';
import { Layout } from '@/ui/layout';

export default function AppFAQDetail() {
  const params = useRouteParams<'/faq-detail'>();
  return (
    <Layout pageName="AppFAQDetail">
      <FaqAnswerScreen {...params} />
    </Layout>
  );
}
