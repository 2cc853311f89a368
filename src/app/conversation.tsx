/*
 * Shows RateConversationScreen, not a chat, and sets needsUser on its Layout.
 */
import { RateConversationScreen } from '@/features/chat/sheets/rate-conversation-screen';
import { Layout } from '@/ui/layout';

export default function AppConversation() {
  return (
    <Layout pageName="AppConversation" needsUser>
      <RateConversationScreen />
    </Layout>
  );
}
