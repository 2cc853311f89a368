/*
 * Shows the memory list and spreads the route's parameters into it unchanged, as its props.
 */
import { useRouteParams } from '@/core/navigation';
import { MemoryList } from '@/features/extras/memory/memory-list';
import { Layout } from '@/ui/layout';

export default function AppMemory() {
  const params = useRouteParams<'/memory-index'>();
  return (
    <Layout pageName="AppMemory">
      <MemoryList {...params} />
    </Layout>
  );
}
