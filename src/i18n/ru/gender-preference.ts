/*
 * Gives the Russian title and save button for choosing a gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Предпочтение пола' },
  button: 'Сохранить',
} satisfies Namespace<'genderPreference'>;
