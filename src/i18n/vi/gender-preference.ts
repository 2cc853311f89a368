/*
 * Vietnamese labels for choosing a gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Giới tính quan tâm' },
  button: 'Lưu',
} satisfies Namespace<'genderPreference'>;
