/*
 * Shows InnerThoughts in the Layout named AppInnerThoughts; it takes no parameters here.
 */
import { InnerThoughts } from '@/features/conversations/thoughts/inner-thoughts-screen';
import { Layout } from '@/ui/layout';

export default function AppInnerThoughts() {
  return (
    <Layout pageName="AppInnerThoughts">
      <InnerThoughts />
    </Layout>
  );
}
