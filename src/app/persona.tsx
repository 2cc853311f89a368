import { useRouteParams } from '@/core/navigation';
import { PersonaListScreen, type PersonaListParams } from '@/features/creation/persona/persona-list-screen';
import { Layout } from '@/ui/layout';

export default function AppPersona() {
  const params = useRouteParams<keyof PersonaListParams>();
  return (
    <Layout pageName="AppPersona">
      <PersonaListScreen {...params} />
    </Layout>
  );
}
