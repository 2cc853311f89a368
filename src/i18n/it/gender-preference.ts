/*
 * Italian title and save button for the gender preference page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Preferenza di genere' },
  button: 'Salvare',
} satisfies Namespace<'genderPreference'>;
