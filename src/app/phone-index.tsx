/*
 * Shows the phone's home screen, which receives the parameters of this route unchanged as its
 * props.
 */
import { useRouteParams } from '@/core/navigation';
import { PhoneHome } from '@/features/extras/phone/phone-home';
import { Layout } from '@/ui/layout';

export default function AppPhoneIndex() {
  const params = useRouteParams<'/phone-index'>();
  return (
    <Layout pageName="AppPhoneIndex">
      <PhoneHome {...params} />
    </Layout>
  );
}
