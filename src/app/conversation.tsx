import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppConversation() {
  return (
    <Layout pageName="AppConversation">
      <NotBuilt title="Conversation" />
    </Layout>
  );
}
