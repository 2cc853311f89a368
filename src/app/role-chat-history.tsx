/*
 * Shows the chat history for the route's roleId; a missing one becomes empty text, so the screen
 * gets a string.
 */
import { useRouteParams } from '@/core/navigation';
import { ChatHistory } from '@/features/conversations/history/chat-history-screen';
import { Layout } from '@/ui/layout';

export default function AppRoleChatHistory() {
  const { roleId = '' } = useRouteParams<'/role-chat-history'>();
  return (
    <Layout pageName="AppRoleChatHistory">
      <ChatHistory roleId={roleId} />
    </Layout>
  );
}
