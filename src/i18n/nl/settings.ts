/*
 * Holds the Dutch row labels for the account settings, each a single label under its own key, with
 * no tokens.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Accountinstellingen' },
  email: { label: 'E-mailadres' },
  userId: { label: 'Gebruikers-ID' },
  userName: { label: 'Gebruikersnaam' },
  delete: { label: 'Account Verwijderen' },
  version: { label: 'Appversie' },
  age: { label: 'Leeftijd' },
  genderPreference: { label: 'Geslachtsvoorkeur' },
} satisfies Namespace<'settings'>;
