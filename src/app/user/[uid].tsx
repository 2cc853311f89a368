/*
 * Shows the creator page; the route's uid is not handed on here.
 */
import { CreatorPage } from '@/features/discovery/creator/creator-page';
import { Layout } from '@/ui/layout';

export default function AppUser() {
  return (
    <Layout pageName="AppUser">
      <CreatorPage />
    </Layout>
  );
}
