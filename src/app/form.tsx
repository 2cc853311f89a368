/*
 * Shows QuestionnaireForm in its Layout, without reading any route parameter.
 */
import { QuestionnaireForm } from '@/features/profile/surveys/questionnaire-form';
import { Layout } from '@/ui/layout';

export default function AppForm() {
  return (
    <Layout pageName="AppForm">
      <QuestionnaireForm />
    </Layout>
  );
}
