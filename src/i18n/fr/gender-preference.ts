/*
 * Gives the French title and save label for gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Préférence de genre' },
  button: 'Enregistrer',
} satisfies Namespace<'genderPreference'>;
