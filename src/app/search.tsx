/*
 * Wraps the search screen in the Layout, with no parameters passed on.
 */
import { SearchScreen } from '@/features/discovery/search/search-screen';
import { Layout } from '@/ui/layout';

export default function AppSearch() {
  return (
    <Layout pageName="AppSearch">
      <SearchScreen />
    </Layout>
  );
}
