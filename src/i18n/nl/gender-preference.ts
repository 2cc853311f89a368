/*
 * Holds the Dutch title and save button for choosing a gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Geslachtsvoorkeur' },
  button: 'Opslaan',
} satisfies Namespace<'genderPreference'>;
