/*
 * Forwards the parameters of /create-persona to PersonaScreen as props, in a Layout that has
 * needsUser set.
 */
import { useRouteParams } from '@/core/navigation';
import { PersonaScreen } from '@/features/creation/persona/persona-screen';
import { Layout } from '@/ui/layout';

export default function AppCreatePersona() {
  const params = useRouteParams<'/create-persona'>();
  return (
    <Layout pageName="AppCreatePersona" needsUser>
      <PersonaScreen {...params} />
    </Layout>
  );
}
