/*
 * Shows one collection: the route parameter is called roleId, but the screen receives it as
 * collectId. A missing one becomes an empty string.
 */
import { useRouteParams } from '@/core/navigation';
import { CollectionDetailScreen } from '@/features/conversations/collections/collection-detail-screen';
import { Layout } from '@/ui/layout';

export default function AppFavoritesMessageDetail() {
  const { roleId = '' } = useRouteParams<'/favorites-messages-detail'>();
  return (
    <Layout pageName="AppFavoritesMessageDetail">
      <CollectionDetailScreen collectId={roleId} />
    </Layout>
  );
}
