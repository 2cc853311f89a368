/*
 * Places CostHistory in the Layout that carries the name AppCostHistory.
 */
import { CostHistory } from '@/features/store/cost-history';
import { Layout } from '@/ui/layout';

export default function AppCostHistory() {
  return (
    <Layout pageName="AppCostHistory">
      <CostHistory />
    </Layout>
  );
}
