/*
 * Tab route that shows Message inside Layout, named ChatHistory there.
 */
import { Message } from '@/features/conversations/chats/chats-screen';
import { Layout } from '@/ui/layout';

export default function AppMessage() {
  return (
    <Layout pageName="ChatHistory">
      <Message />
    </Layout>
  );
}
