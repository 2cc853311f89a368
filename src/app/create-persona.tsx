import { useRouteParams } from '@/core/navigation';
import { PersonaScreen, type PersonaParams } from '@/features/creation/persona/persona-screen';
import { Layout } from '@/ui/layout';

export default function AppCreatePersona() {
  const params = useRouteParams<keyof PersonaParams>();
  return (
    <Layout pageName="AppCreatePersona">
      <PersonaScreen {...params} />
    </Layout>
  );
}
