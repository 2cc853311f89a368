import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppFavorites() {
  return (
    <Layout pageName="AppFavorites">
      <NotBuilt title="Favorites" />
    </Layout>
  );
}
