/*
 * Shows ForumOptions, which receives no route parameters from this component.
 */
import { ForumOptions } from '@/features/forum/editor/options-screen';
import { Layout } from '@/ui/layout';

export default function AppForumOptions() {
  return (
    <Layout pageName="AppForumOptions">
      <ForumOptions />
    </Layout>
  );
}
