import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppChat() {
  return (
    <Layout pageName="AppChat">
      <NotBuilt title="Chat" />
    </Layout>
  );
}
