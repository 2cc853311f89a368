import { NotBuilt } from '@/features/shell/not-built';
import { Layout } from '@/ui/layout';

export default function AppPersona() {
  return (
    <Layout pageName="AppPersona">
      <NotBuilt title="Persona" />
    </Layout>
  );
}
