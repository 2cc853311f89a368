/*
 * Supplies the Traditional Chinese texts of the gender preference page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '性別偏好' },
  button: '儲存',
} satisfies Namespace<'genderPreference'>;
