/*
 * Provides the German row labels for the account settings, covering identity, app version, age,
 * gender preference and account deletion.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Kontoeinstellungen' },
  email: { label: 'E-Mail-Adresse' },
  userId: { label: 'Nutzer-ID' },
  userName: { label: 'Nutzername' },
  delete: { label: 'Konto löschen' },
  version: { label: 'App-Version' },
  age: { label: 'Alter' },
  genderPreference: { label: 'Bevorzugtes Geschlecht' },
} satisfies Namespace<'settings'>;
