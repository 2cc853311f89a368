/*
 * Opens ChatScreen for the role in the path, passing the remaining parameters along as props.
 */
import { useRouteParams } from '@/core/navigation';
import { ChatScreen } from '@/features/chat/chat-screen';
import { Layout } from '@/ui/layout';

export default function AppChat() {
  const { roleId = '', ...params } = useRouteParams<'/chat/[roleId]'>();
  // The key makes React mount a fresh ChatScreen when roleId changes, so no component state passes
  // from one chat to another.
  return (
    <Layout pageName="AppChat">
      <ChatScreen key={roleId} roleId={roleId} {...params} />
    </Layout>
  );
}
