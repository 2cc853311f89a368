/*
 * Shows the terms of service through the same legal page as the privacy policy, with their own
 * event.
 */
import { SEARVICE } from '@/core/event-names';
import { LegalPage } from '@/features/profile/legal/legal-page';
import { TERMS_OF_SERVICE } from '@/features/profile/legal/terms-of-service';

export default function AppService() {
  return <LegalPage title="Terms of Service" event={SEARVICE} html={TERMS_OF_SERVICE} />;
}
