/*
 * Tab route that puts CommunityFeed into the Layout named AppCommunity.
 */
import { CommunityFeed } from '@/features/community/feed/feed-screen';
import { Layout } from '@/ui/layout';

export default function AppCommunity() {
  return (
    <Layout pageName="AppCommunity">
      <CommunityFeed />
    </Layout>
  );
}
