/*
 * Supplies the Portuguese title and save label for choosing a gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Preferência de gênero' },
  button: 'Salvar',
} satisfies Namespace<'genderPreference'>;
