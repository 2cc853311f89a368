/*
 * Gives the Spanish title and save button for the gender preference screen.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Preferencia de género' },
  button: 'Guardar',
} satisfies Namespace<'genderPreference'>;
