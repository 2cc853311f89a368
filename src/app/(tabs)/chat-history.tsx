import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppMessage() {
  return (
    <Layout pageName="ChatHistory">
      <NotBuilt title="Message" />
    </Layout>
  );
}
