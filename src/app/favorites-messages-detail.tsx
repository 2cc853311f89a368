import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppFavoritesMessageDetail() {
  return (
    <Layout pageName="AppFavoritesMessageDetail">
      <NotBuilt title="Favorites Message Detail" />
    </Layout>
  );
}
