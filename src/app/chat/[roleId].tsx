import { useRouteParams } from '@/core/navigation';
import { ChatScreen } from '@/features/chat/chat-screen';
import type { ChatParams } from '@/features/chat/session/use-open-page';
import { Layout } from '@/ui/layout';

export default function AppChat() {
  const { roleId = '', ...params } = useRouteParams<keyof ChatParams>();
  return (
    <Layout pageName="AppChat">
      <ChatScreen key={roleId} roleId={roleId} {...params} />
    </Layout>
  );
}
