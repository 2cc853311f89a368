/*
 * Provides the German title and save button for the gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Bevorzugtes Geschlecht' },
  button: 'Speichern',
} satisfies Namespace<'genderPreference'>;
