/*
 * Shows one conversation inside the phone; the route's parameters reach it as props, with no
 * defaults filled in.
 */
import { useRouteParams } from '@/core/navigation';
import { PhoneConversation } from '@/features/extras/phone/phone-apps';
import { Layout } from '@/ui/layout';

export default function AppPhoneMessageDetail() {
  const params = useRouteParams<'/phone-message-detail'>();
  return (
    <Layout pageName="AppPhoneMessageDetail">
      <PhoneConversation {...params} />
    </Layout>
  );
}
