/*
 * Indonesian title and save label for the gender preference page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Preferensi Jenis Kelamin' },
  button: 'Simpan',
} satisfies Namespace<'genderPreference'>;
