/*
 * Shows CreatePost under the page name AppCreatePost, without needsUser.
 */
import { CreatePost } from '@/features/community/create/create-post-screen';
import { Layout } from '@/ui/layout';

export default function AppCreatePost() {
  return (
    <Layout pageName="AppCreatePost">
      <CreatePost />
    </Layout>
  );
}
