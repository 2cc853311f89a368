/*
 * Shows the persona list and hands it the route's parameters as they are, without defaults for
 * missing ones.
 */
import { useRouteParams } from '@/core/navigation';
import { PersonaListScreen } from '@/features/creation/persona/persona-list-screen';
import { Layout } from '@/ui/layout';

export default function AppPersona() {
  const params = useRouteParams<'/persona'>();
  return (
    <Layout pageName="AppPersona">
      <PersonaListScreen {...params} />
    </Layout>
  );
}
