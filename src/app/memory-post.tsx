/*
 * Shows the memory form with the route's parameters as props, under a Layout that has needsUser
 * set.
 */
import { useRouteParams } from '@/core/navigation';
import { MemoryForm } from '@/features/extras/memory/memory-form';
import { Layout } from '@/ui/layout';

export default function AppMemoryPost() {
  const params = useRouteParams<'/memory-post'>();
  return (
    <Layout pageName="AppMemoryPost" needsUser>
      <MemoryForm {...params} />
    </Layout>
  );
}
