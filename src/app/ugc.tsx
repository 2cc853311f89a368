import { useRouteParams } from '@/core/navigation';
import { CreateUgcPage } from '@/features/creation/form/form-screen';
import { Layout } from '@/ui/layout';

export default function AppUgc() {
  const params = useRouteParams<'/ugc'>();
  return (
    <Layout pageName="AppUgc" needsUser>
      {/* A link can hand the open form other parameters; its text must not be saved under those. */}
      <CreateUgcPage key={`${params.id} ${params.draftId}`} {...params} />
    </Layout>
  );
}
