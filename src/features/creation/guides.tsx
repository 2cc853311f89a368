import { useLocalize } from '@/i18n/use-localize';
import { MarkdownPage } from '@/ui/text/markdown-page';

/** How to write a character. The text brings its own title. */
export function UgcGuidePage() {
  const localize = useLocalize();
  return <MarkdownPage text={localize('ugcGuide.content')} />;
}

/** What creators may and may not publish. */
export function CreatorGuidePage() {
  const localize = useLocalize();
  return <MarkdownPage title={localize('creatorGuide.pageTitle')} text={localize('creatorGuide.content')} />;
}
