/*
 * Shows FavoriteMessagesScreen under the page name AppFavorites; nothing is read from the route.
 */
import { FavoriteMessagesScreen } from '@/features/conversations/collections/collections-screen';
import { Layout } from '@/ui/layout';

export default function AppFavorites() {
  return (
    <Layout pageName="AppFavorites">
      <FavoriteMessagesScreen />
    </Layout>
  );
}
