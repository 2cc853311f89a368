import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppRoleChatHistory() {
  return (
    <Layout pageName="AppRoleChatHistory">
      <NotBuilt title="Role Chat History" />
    </Layout>
  );
}
