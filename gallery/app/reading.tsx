/*
 * Shows the long-form Markdown page inside the app's normal layout, with a fixed text of house
 * rules.
 */
import { Layout } from '@/ui/layout';
import { MarkdownPage } from '@/ui/text/markdown-page';

/**
 * Covers a heading, bold text, a list and a rule. The blank line before `---` matters: directly
 * under a line of text, Markdown can read the dashes as a heading underline.
 */
const RULES = `## Be kind
Characters are written by **people**. Before you publish one:

- read its greeting aloud
- leave out real names and addresses

---
Thank you for making this a good place.`;

export default function Reading() {
  return (
    <Layout pageName="GalleryReading">
      <MarkdownPage title="House rules" text={RULES} />
    </Layout>
  );
}
