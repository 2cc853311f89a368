/*
 * Wraps the phone's notes app in the Layout, without route parameters.
 */
import { PhoneNotesApp } from '@/features/extras/phone/phone-apps';
import { Layout } from '@/ui/layout';

export default function AppPhoneNotes() {
  return (
    <Layout pageName="AppPhoneNotes">
      <PhoneNotesApp />
    </Layout>
  );
}
