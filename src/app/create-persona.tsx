import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppCreatePersona() {
  return (
    <Layout pageName="AppCreatePersona">
      <NotBuilt title="Create Persona" />
    </Layout>
  );
}
