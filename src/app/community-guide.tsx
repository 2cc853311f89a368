/*
 * Shows the community guide as a MarkdownPage, with title and text both taken from the
 * translations through useLocalize.
 */
import { useLocalize } from '@/i18n/use-localize';
import { Layout } from '@/ui/layout';
import { MarkdownPage } from '@/ui/text/markdown-page';

export default function AppCommunityGuide() {
  const localize = useLocalize();
  return (
    <Layout pageName="AppCommunityGuide">
      <MarkdownPage
        shadow
        title={localize('communityGuide.pageTitle')}
        text={localize('communityGuide.content')}
      />
    </Layout>
  );
}
