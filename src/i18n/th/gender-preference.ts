/*
 * Thai heading and save button for choosing the preferred gender.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'เพศที่สนใจ' },
  button: 'บันทึก',
} satisfies Namespace<'genderPreference'>;
