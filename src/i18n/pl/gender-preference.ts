/*
 * Polish title and save button for choosing a gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Preferencja płci' },
  button: 'Zapisz',
} satisfies Namespace<'genderPreference'>;
