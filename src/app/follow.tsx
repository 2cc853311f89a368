/*
 * Shows AppFollowLists in the Layout that carries the name AppFollow.
 */
import { AppFollowLists } from '@/features/discovery/creator/followed-creators';
import { Layout } from '@/ui/layout';

export default function AppFollow() {
  return (
    <Layout pageName="AppFollow">
      <AppFollowLists />
    </Layout>
  );
}
