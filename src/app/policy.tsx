/*
 * Shows the privacy policy through the shared legal page, with no Layout around it here.
 */
import { POLICY } from '@/core/event-names';
import { LegalPage } from '@/features/profile/legal/legal-page';
import { PRIVACY_POLICY } from '@/features/profile/legal/privacy-policy';

export default function AppPolicy() {
  return <LegalPage title="Privacy Policy" event={POLICY} html={PRIVACY_POLICY} />;
}
